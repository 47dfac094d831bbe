import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  PostPublishedInRoomSubscription,
  PostPublishedInRoomSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits for each new post in a room. */
export const POST_PUBLISHED_IN_ROOM: TypedDocumentNode<
  PostPublishedInRoomSubscription,
  PostPublishedInRoomSubscriptionVariables
> = gql`
  subscription PostPublishedInRoom($appId: Int!, $roomId: Int!) {
    postPublishedInRoom(appId: $appId, roomId: $roomId) {
      id
      appId
      roomId
    }
  }
`;
