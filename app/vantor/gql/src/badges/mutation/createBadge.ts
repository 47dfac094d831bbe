import { graphql } from 'app/vantor/gql/graphql';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** Adds a badge. */
export const CREATE_BADGE = graphql(
  `
    mutation CreateBadge($input: CreateBadgeInput!) {
      createBadge(input: $input) {
        ...badgeDetailsFields
      }
    }
  `,
  BADGE_DETAILS_FIELDS,
);
