/*
 * Changes an authentication server and returns that server alone, unlike creation, which returns
 * the whole external sync settings.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { AUTH_SETTING_FIELDS } from '../fragments/authSettingFields';

export const UPDATE_AUTH_SERVER_SETTINGS = graphql(
  `
    mutation UpdateAuthServerSettings($input: UpdateAuthServerInput!) {
      updateAuthServerSettings(input: $input) {
        ...authSettingFields
      }
    }
  `,
  AUTH_SETTING_FIELDS,
);
