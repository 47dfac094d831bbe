import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetGlobalShowRoomPostsInHomefeedMutation,
  SetGlobalShowRoomPostsInHomefeedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Puts a room into every home feed whose member has not hidden it. */
export const SET_GLOBAL_SHOW_ROOM_POSTS_IN_HOMEFEED: TypedDocumentNode<
  SetGlobalShowRoomPostsInHomefeedMutation,
  SetGlobalShowRoomPostsInHomefeedMutationVariables
> = gql`
  mutation SetGlobalShowRoomPostsInHomefeed($roomId: Int!) {
    setGlobalShowRoomPostsInHomefeed(roomId: $roomId) {
      id
      defaultHidePostsFromHomefeed
    }
  }
`;
