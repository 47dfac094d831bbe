/*
 * Changes which users a directory sync leaves out; the rules come back as userExclusionOptions on
 * each sync in the full settings.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { EXTERNAL_SYNC_SETTINGS_FIELDS } from '../fragments/externalSyncSettingsFields';

export const UPDATE_EXTERNAL_SYNC_USER_EXCLUSION_OPTIONS = graphql(
  `
    mutation UpdateExternalSyncUserExclusionOptions($input: UpdateSyncUserExclusionOptionsInput!) {
      updateExternalSyncUserExclusionOptions(input: $input) {
        ...externalSyncSettingsFields
      }
    }
  `,
  EXTERNAL_SYNC_SETTINGS_FIELDS,
);
