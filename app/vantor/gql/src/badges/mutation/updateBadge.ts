import { graphql } from 'app/vantor/gql/graphql';
import { BADGE_DETAILS_FIELDS } from '../fragments/badgeDetailsFields';

/** Changes a badge. */
export const UPDATE_BADGE = graphql(
  `
    mutation UpdateBadge($input: UpdateBadgeInput!) {
      updateBadge(input: $input) {
        ...badgeDetailsFields
      }
    }
  `,
  BADGE_DETAILS_FIELDS,
);
