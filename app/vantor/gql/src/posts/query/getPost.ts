import { graphql } from 'app/vantor/gql/graphql';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** A post. Fetching it marks it as read. */
export const GET_POST = graphql(
  `
    query GetPost($postId: Int!) {
      getPost(postId: $postId) {
        ...postDetailsFields
      }
    }
  `,
  POST_DETAILS_FIELDS,
);
