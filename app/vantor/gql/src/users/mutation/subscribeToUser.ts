/*
 * Subscribes to another member, whose subscribed flag is returned updated.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SUBSCRIBE_TO_USER = graphql(`
  mutation SubscribeToUser($userId: Int!) {
    subscribeToUser(userId: $userId) {
      id
      subscribed
    }
  }
`);
