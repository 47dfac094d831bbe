import { graphql } from 'app/vantor/gql/graphql';
import { PROFILE_DETAILS_FIELDS } from 'app/vantor/gql/src/users/fragments/profileDetailsFields';

/** Removes a member's picture. */
export const RESET_PROFILE_AVATAR = graphql(
  `
    mutation ResetProfileAvatar($userId: Int!) {
      resetProfileAvatar(userId: $userId) {
        ...profileDetailsFields
      }
    }
  `,
  PROFILE_DETAILS_FIELDS,
);
