import { graphql } from 'app/vantor/gql/graphql';
import { AUTH_SETTING_FIELDS } from './authSettingFields';
import { SYNC_SETTING_FIELDS } from './syncSettingFields';

/** All authentication servers and directory syncs. */
export const EXTERNAL_SYNC_SETTINGS_FIELDS = graphql(
  `
    fragment externalSyncSettingsFields on ExternalSyncSettings {
      id
      authSettings {
        ...authSettingFields
      }
      syncSettings {
        ...syncSettingFields
      }
    }
  `,
  SYNC_SETTING_FIELDS,
  AUTH_SETTING_FIELDS,
);
