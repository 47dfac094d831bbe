import { graphql } from 'app/vantor/gql/graphql';

/** Brings a room back into the member's home feed. */
export const SET_SHOW_ROOM_POSTS_IN_HOMEFEED = graphql(`
  mutation SetShowRoomPostsInHomefeed($roomId: Int!) {
    setShowRoomPostsInHomefeed(roomId: $roomId) {
      id
      showPostsInHomefeed
    }
  }
`);
