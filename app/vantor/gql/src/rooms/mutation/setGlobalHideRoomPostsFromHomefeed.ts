import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetGlobalHideRoomPostsFromHomefeedMutation,
  SetGlobalHideRoomPostsFromHomefeedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Leaves a room out of every home feed whose member has not asked for it. */
export const SET_GLOBAL_HIDE_ROOM_POSTS_FROM_HOMEFEED: TypedDocumentNode<
  SetGlobalHideRoomPostsFromHomefeedMutation,
  SetGlobalHideRoomPostsFromHomefeedMutationVariables
> = gql`
  mutation SetGlobalHideRoomPostsFromHomefeed($roomId: Int!) {
    setGlobalHideRoomPostsFromHomefeed(roomId: $roomId) {
      id
      defaultHidePostsFromHomefeed
    }
  }
`;
