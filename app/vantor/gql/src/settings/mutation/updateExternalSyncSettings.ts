/*
 * Changes a directory sync's settings and returns all syncs and authentication servers, where
 * switching one on or off returns one sync.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { EXTERNAL_SYNC_SETTINGS_FIELDS } from '../fragments/externalSyncSettingsFields';

export const UPDATE_EXTERNAL_SYNC_SETTINGS = graphql(
  `
    mutation UpdateExternalSyncSettings($input: UpdateSyncSettingsInput!) {
      updateExternalSyncSettings(input: $input) {
        ...externalSyncSettingsFields
      }
    }
  `,
  EXTERNAL_SYNC_SETTINGS_FIELDS,
);
