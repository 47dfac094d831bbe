import { graphql } from 'app/vantor/gql/graphql';

/** Takes a room out of the member's home feed. */
export const SET_HIDE_ROOM_POSTS_FROM_HOMEFEED = graphql(`
  mutation SetHideRoomPostsFromHomefeed($roomId: Int!) {
    setHideRoomPostsFromHomefeed(roomId: $roomId) {
      id
      showPostsInHomefeed
    }
  }
`);
