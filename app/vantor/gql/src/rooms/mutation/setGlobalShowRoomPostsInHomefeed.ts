import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetGlobalShowRoomPostsInHomefeedMutation,
  SetGlobalShowRoomPostsInHomefeedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Shows a room in home feeds by default; members can still opt out. */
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
