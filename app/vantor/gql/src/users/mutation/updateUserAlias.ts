import { graphql } from 'app/vantor/gql/graphql';
import { PROFILE_DETAILS_FIELDS } from 'app/vantor/gql/src/users/fragments/profileDetailsFields';

/** Changes the handle that a member is mentioned by. */
export const UPDATE_USER_ALIAS = graphql(
  `
    mutation UpdateUserAlias($input: UpdateUserAliasInput!) {
      updateUserAlias(input: $input) {
        ...profileDetailsFields
      }
    }
  `,
  PROFILE_DETAILS_FIELDS,
);
