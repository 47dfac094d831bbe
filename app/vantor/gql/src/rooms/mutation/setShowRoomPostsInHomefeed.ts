import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetShowRoomPostsInHomefeedMutation,
  SetShowRoomPostsInHomefeedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Brings a room back into the member's home feed. */
export const SET_SHOW_ROOM_POSTS_IN_HOMEFEED: TypedDocumentNode<
  SetShowRoomPostsInHomefeedMutation,
  SetShowRoomPostsInHomefeedMutationVariables
> = gql`
  mutation SetShowRoomPostsInHomefeed($roomId: Int!) {
    setShowRoomPostsInHomefeed(roomId: $roomId) {
      id
      showPostsInHomefeed
    }
  }
`;
