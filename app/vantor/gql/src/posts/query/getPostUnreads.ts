import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPostUnreadsQuery,
  GetPostUnreadsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Who has not read a post yet. */
export const GET_POST_UNREADS: TypedDocumentNode<
  GetPostUnreadsQuery,
  GetPostUnreadsQueryVariables
> = gql`
  query GetPostUnreads($postId: Int!) {
    getPostUnreads(postId: $postId) {
      total
      unreads {
        id
        displayName
      }
    }
  }
`;
