/*
 * Deletes a directory sync by id and returns its deleted flag.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const DELETE_EXTERNAL_SYNC = graphql(`
  mutation DeleteExternalSync($syncSettingId: Int!) {
    deleteExternalSync(syncSettingId: $syncSettingId) {
      id
      deleted
    }
  }
`);
