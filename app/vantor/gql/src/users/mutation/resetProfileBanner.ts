import { graphql } from 'app/vantor/gql/graphql';
import { PROFILE_DETAILS_FIELDS } from 'app/vantor/gql/src/users/fragments/profileDetailsFields';

/** Removes a member's banner. */
export const RESET_PROFILE_BANNER = graphql(
  `
    mutation ResetProfileBanner($userId: Int!) {
      resetProfileBanner(userId: $userId) {
        ...profileDetailsFields
      }
    }
  `,
  PROFILE_DETAILS_FIELDS,
);
