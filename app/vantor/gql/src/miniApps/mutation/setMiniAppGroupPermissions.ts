import { graphql } from 'app/vantor/gql/graphql';
import { MINI_APP_FIELDS } from '../fragments/miniAppFields';

/** Sets the groups whose members can open a mini app. */
export const SET_MINI_APP_GROUP_PERMISSIONS = graphql(
  `
    mutation SetMiniAppGroupPermissions($input: MiniAppGroupsInput!) {
      setMiniAppGroupPermissions(input: $input) {
        ...miniAppFields
      }
    }
  `,
  MINI_APP_FIELDS,
);
