/*
 * Disables a member's account; REACTIVATE_USER selects the same flag in reverse.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const DISABLE_USER = graphql(`
  mutation DisableUser($userId: Int!) {
    disableUser(userId: $userId) {
      id
      disabled
    }
  }
`);
