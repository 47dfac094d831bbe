/*
 * Switches a directory sync on by id; the result is that one sync, not the whole settings object.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { SYNC_SETTING_FIELDS } from '../fragments/syncSettingFields';

export const SET_EXTERNAL_SYNC_ACTIVE = graphql(
  `
    mutation SetExternalSyncActive($syncSettingId: Int!) {
      setExternalSyncActive(syncSettingId: $syncSettingId) {
        ...syncSettingFields
      }
    }
  `,
  SYNC_SETTING_FIELDS,
);
