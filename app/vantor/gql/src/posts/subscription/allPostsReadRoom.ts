import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AllPostsReadRoomSubscription,
  AllPostsReadRoomSubscriptionVariables,
} from 'app/vantor/gql/generated/operations';

/** Emits when the member marks a room as read, on any device. */
export const ALL_POSTS_READ_ROOM: TypedDocumentNode<
  AllPostsReadRoomSubscription,
  AllPostsReadRoomSubscriptionVariables
> = gql`
  subscription AllPostsReadRoom($appId: Int!, $userId: Int!, $roomId: Int!, $action: NotificationUpdateCountAction) {
    allPostsReadRoom(appId: $appId, userId: $userId, roomId: $roomId, action: $action) {
      appId
      userId
      roomId
      action
    }
  }
`;
