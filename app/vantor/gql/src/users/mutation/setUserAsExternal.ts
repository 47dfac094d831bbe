/*
 * Marks a member as external and returns the updated flag.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SET_USER_AS_EXTERNAL = graphql(`
  mutation SetUserAsExternal($userId: Int!) {
    setUserAsExternal(userId: $userId) {
      id
      external
    }
  }
`);
