/*
 * Loads all authentication servers and directory syncs, in the shape that creating either of them
 * also returns.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { EXTERNAL_SYNC_SETTINGS_FIELDS } from '../fragments/externalSyncSettingsFields';

export const GET_EXTERNAL_SYNC_SETTINGS = graphql(
  `
    query GetExternalSyncSettings {
      getExternalSyncSettings {
        ...externalSyncSettingsFields
      }
    }
  `,
  EXTERNAL_SYNC_SETTINGS_FIELDS,
);
