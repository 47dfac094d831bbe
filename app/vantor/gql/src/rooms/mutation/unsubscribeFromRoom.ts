import { graphql } from 'app/vantor/gql/graphql';

/** Unsubscribes the member from a room. */
export const UNSUBSCRIBE_FROM_ROOM = graphql(`
  mutation UnsubscribeRoomToNotifications($roomId: Int!) {
    unsubscribeFromRoom(roomId: $roomId) {
      id
      isSubscribed
    }
  }
`);
