import { graphql } from 'app/vantor/gql/graphql';

/** Hides a room from home feeds by default; members can still opt in. */
export const SET_GLOBAL_HIDE_ROOM_POSTS_FROM_HOMEFEED = graphql(`
  mutation SetGlobalHideRoomPostsFromHomefeed($roomId: Int!) {
    setGlobalHideRoomPostsFromHomefeed(roomId: $roomId) {
      id
      defaultHidePostsFromHomefeed
    }
  }
`);
