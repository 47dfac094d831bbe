import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnsubscribeRoomToNotificationsMutation,
  UnsubscribeRoomToNotificationsMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Unsubscribes the member from a room. */
export const UNSUBSCRIBE_FROM_ROOM: TypedDocumentNode<
  UnsubscribeRoomToNotificationsMutation,
  UnsubscribeRoomToNotificationsMutationVariables
> = gql`
  mutation UnsubscribeRoomToNotifications($roomId: Int!) {
    unsubscribeFromRoom(roomId: $roomId) {
      id
      isSubscribed
    }
  }
`;
