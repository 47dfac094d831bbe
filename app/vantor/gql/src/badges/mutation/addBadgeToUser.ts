import { graphql } from 'app/vantor/gql/graphql';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** Awards a badge to a member. */
export const ADD_BADGE_TO_USER = graphql(
  `
    mutation AddBadgeToUser($input: AddBadgeInput!) {
      addBadgeToUser(input: $input) {
        id
        showInProfile
        deleted
        badge {
          ...badgeDetailsFields
        }
      }
    }
  `,
  BADGE_DETAILS_FIELDS,
);
