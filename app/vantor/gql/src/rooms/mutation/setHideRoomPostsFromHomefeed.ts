import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetHideRoomPostsFromHomefeedMutation,
  SetHideRoomPostsFromHomefeedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Takes a room out of the member's home feed. */
export const SET_HIDE_ROOM_POSTS_FROM_HOMEFEED: TypedDocumentNode<
  SetHideRoomPostsFromHomefeedMutation,
  SetHideRoomPostsFromHomefeedMutationVariables
> = gql`
  mutation SetHideRoomPostsFromHomefeed($roomId: Int!) {
    setHideRoomPostsFromHomefeed(roomId: $roomId) {
      id
      showPostsInHomefeed
    }
  }
`;
