import { graphql } from 'app/vantor/gql/graphql';

/** Subscribes the member to new posts in a room. */
export const SUBSCRIBE_TO_ROOM = graphql(`
  mutation SubscribeRoomToNotifications($roomId: Int!) {
    subscribeToRoom(roomId: $roomId) {
      id
      isSubscribed
    }
  }
`);
