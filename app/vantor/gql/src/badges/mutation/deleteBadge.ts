import { graphql } from 'app/vantor/gql/graphql';

/** Removes a badge. */
export const DELETE_BADGE = graphql(`
  mutation DeleteBadge($badgeId: Int!) {
    deleteBadge(badgeId: $badgeId) {
      id
      deleted
    }
  }
`);
