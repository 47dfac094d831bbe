import { graphql } from 'app/vantor/gql/graphql';

/** Emits for each new post in the member's home feed. */
export const POST_PUBLISHED_IN_HOMEFEED = graphql(`
  subscription PostPublishedInHomefeed($appId: Int!) {
    postPublishedInHomefeed(appId: $appId) {
      id
      appId
      roomId
    }
  }
`);
