import { graphql } from 'app/vantor/gql/graphql';
import { PROFILE_DETAILS_FIELDS } from 'app/vantor/gql/src/users/fragments/profileDetailsFields';

/** Changes a member's names and profile fields. */
export const UPDATE_USER_PROFILE = graphql(
  `
    mutation UpdateUserProfile($input: UpdateUserProfileInput!) {
      updateUserProfile(input: $input) {
        ...profileDetailsFields
      }
    }
  `,
  PROFILE_DETAILS_FIELDS,
);
