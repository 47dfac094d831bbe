/*
 * Enables a disabled member again and returns the updated disabled flag.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const REACTIVATE_USER = graphql(`
  mutation ReactivateUser($userId: Int!) {
    reactivateUser(userId: $userId) {
      id
      disabled
    }
  }
`);
