import { graphql } from 'app/vantor/gql/graphql';

/** Shows a room in home feeds by default; members can still opt out. */
export const SET_GLOBAL_SHOW_ROOM_POSTS_IN_HOMEFEED = graphql(`
  mutation SetGlobalShowRoomPostsInHomefeed($roomId: Int!) {
    setGlobalShowRoomPostsInHomefeed(roomId: $roomId) {
      id
      defaultHidePostsFromHomefeed
    }
  }
`);
