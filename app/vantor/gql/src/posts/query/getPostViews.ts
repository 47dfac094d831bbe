import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPostViewsQuery,
  GetPostViewsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Who has read a post, and when. */
export const GET_POST_VIEWS: TypedDocumentNode<GetPostViewsQuery, GetPostViewsQueryVariables> = gql`
  query GetPostViews($postId: Int!) {
    getPostViews(postId: $postId) {
      total
      views {
        user {
          id
          displayName
        }
        timestamp
        sinceEdit
      }
    }
  }
`;
