/*
 * Ends the subscription to another member and returns the same flag.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const UNSUBSCRIBE_FROM_USER = graphql(`
  mutation UnsubscribeFromUser($userId: Int!) {
    unsubscribeFromUser(userId: $userId) {
      id
      subscribed
    }
  }
`);
