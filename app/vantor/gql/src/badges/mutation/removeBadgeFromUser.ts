import { graphql } from 'app/vantor/gql/graphql';

/** Takes a badge back from a member. */
export const REMOVE_BADGE_FROM_USER = graphql(`
  mutation RemoveBadgeFromUser($input: RemoveBadgeInput!) {
    removeBadgeFromUser(input: $input) {
      id
      deleted
    }
  }
`);
