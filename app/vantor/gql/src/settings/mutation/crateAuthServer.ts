/*
 * Creates an authentication server and returns the whole set of servers and directory syncs, not
 * just the new one.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { EXTERNAL_SYNC_SETTINGS_FIELDS } from '../fragments/externalSyncSettingsFields';

export const CREATE_AUTH_SERVER = graphql(
  `
    mutation CreateAuthServer($input: CreateAuthServerInput!) {
      createAuthServer(input: $input) {
        ...externalSyncSettingsFields
      }
    }
  `,
  EXTERNAL_SYNC_SETTINGS_FIELDS,
);
