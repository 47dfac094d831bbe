/*
 * Creates a directory sync and returns all syncs and authentication servers, so the new entry
 * arrives within the full settings.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { EXTERNAL_SYNC_SETTINGS_FIELDS } from '../fragments/externalSyncSettingsFields';

export const CREATE_EXTERNAL_SYNC = graphql(
  `
    mutation CreateExternalSync($input: CreateExternalSyncInput!) {
      createExternalSync(input: $input) {
        ...externalSyncSettingsFields
      }
    }
  `,
  EXTERNAL_SYNC_SETTINGS_FIELDS,
);
