import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPostTitleQuery,
  GetPostTitleQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** What a link to a post is called. By its name the server tells it from a visit: the post stays unread. */
export const GET_POST_TITLE: TypedDocumentNode<GetPostTitleQuery, GetPostTitleQueryVariables> = gql`
  query GetPostTitle($postId: Int!) {
    getPost(postId: $postId) {
      id
      content {
        id
        title
      }
    }
  }
`;
