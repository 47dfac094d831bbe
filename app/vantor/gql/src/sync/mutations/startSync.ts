/*
 * Starts the directory sync with this id; its status is queried separately.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const START_SYNC = graphql(`
  mutation StartSync($syncSettingId: Int!) {
    startSync(syncSettingId: $syncSettingId)
  }
`);
