import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetPostQuery, GetPostQueryVariables } from 'app/vantor/gql/generated/operations';
import { POST_DETAILS_FIELDS } from '../fragments/postDetailsFields';

/** A post. Fetching it marks it as read. */
export const GET_POST: TypedDocumentNode<GetPostQuery, GetPostQueryVariables> = gql`
  query GetPost($postId: Int!) {
    getPost(postId: $postId) {
      ...postDetailsFields
    }
  }
  ${POST_DETAILS_FIELDS}
`;
