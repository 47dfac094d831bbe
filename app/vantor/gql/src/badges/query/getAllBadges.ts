import { graphql } from 'app/vantor/gql/graphql';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** All badges that the organisation gives. */
export const GET_ALL_BADGES = graphql(
  `
    query GetAllBadges {
      getAllBadges {
        ...badgeDetailsFields
      }
    }
  `,
  BADGE_DETAILS_FIELDS,
);
