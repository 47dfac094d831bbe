/*
 * Deletes a member by id and returns their disabled flag.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const DELETE_USER = graphql(`
  mutation DeleteUser($userId: Int!) {
    deleteUser(userId: $userId) {
      id
      disabled
    }
  }
`);
