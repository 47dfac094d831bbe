import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPostTitleQuery,
  GetPostTitleQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** A post's title, for links. The server recognises the operation name and leaves it unread. */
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
