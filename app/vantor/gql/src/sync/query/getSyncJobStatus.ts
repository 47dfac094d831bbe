/*
 * The state of one sync's job and when it stopped.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_SYNC_JOB_STATUS = graphql(`
  query GetSyncJobStatus($syncSettingId: Int!) {
    getSyncJobStatus(syncSettingId: $syncSettingId) {
      status
      stoppedAt
    }
  }
`);
