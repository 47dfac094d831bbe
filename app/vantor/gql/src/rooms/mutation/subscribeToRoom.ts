import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SubscribeRoomToNotificationsMutation,
  SubscribeRoomToNotificationsMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Subscribes the member to new posts in a room. */
export const SUBSCRIBE_TO_ROOM: TypedDocumentNode<
  SubscribeRoomToNotificationsMutation,
  SubscribeRoomToNotificationsMutationVariables
> = gql`
  mutation SubscribeRoomToNotifications($roomId: Int!) {
    subscribeToRoom(roomId: $roomId) {
      id
      isSubscribed
    }
  }
`;
