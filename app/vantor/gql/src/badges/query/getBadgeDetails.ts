import { graphql } from 'app/vantor/gql/graphql';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** A badge with the number of its holders. */
export const GET_BADGE_DETAILS = graphql(
  `
    query GetBadgeDetails($badgeId: Int!) {
      getBadgeDetails(badgeId: $badgeId) {
        ...badgeDetailsFields
        memberCount
      }
    }
  `,
  BADGE_DETAILS_FIELDS,
);
