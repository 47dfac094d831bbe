/*
 * Marks a member as internal, returned through the same external flag.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SET_USER_AS_INTERNAL = graphql(`
  mutation SetUserAsInternal($userId: Int!) {
    setUserAsInternal(userId: $userId) {
      id
      external
    }
  }
`);
