import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetGlobalHideRoomPostsFromHomefeedMutation,
  SetGlobalHideRoomPostsFromHomefeedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Hides a room from home feeds by default; members can still opt in. */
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
