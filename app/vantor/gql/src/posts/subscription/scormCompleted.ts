import { graphql } from 'app/vantor/gql/graphql';

/** Emits when the member completes the course in a post. */
export const SCORM_COMPLETED = graphql(`
  subscription ScormCompleted($appId: Int!, $postId: Int!) {
    scormCompleted(appId: $appId, postId: $postId) {
      appId
      postId
    }
  }
`);
