import { graphql } from 'app/vantor/gql/graphql';

/** Emits for each new post in a room. */
export const POST_PUBLISHED_IN_ROOM = graphql(`
  subscription PostPublishedInRoom($appId: Int!, $roomId: Int!) {
    postPublishedInRoom(appId: $appId, roomId: $roomId) {
      id
      appId
      roomId
    }
  }
`);
