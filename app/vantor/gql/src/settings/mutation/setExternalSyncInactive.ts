/*
 * Switches a directory sync off by id and returns that one sync with the same fields as switching
 * on.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { SYNC_SETTING_FIELDS } from '../fragments/syncSettingFields';

export const SET_EXTERNAL_SYNC_INACTIVE = graphql(
  `
    mutation SetExternalSyncInactive($syncSettingId: Int!) {
      setExternalSyncInactive(syncSettingId: $syncSettingId) {
        ...syncSettingFields
      }
    }
  `,
  SYNC_SETTING_FIELDS,
);
