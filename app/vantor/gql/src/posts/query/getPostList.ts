import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPostListQuery,
  GetPostListQueryVariables,
} from 'app/vantor/gql/generated/operations';
import { POST_LIST_FIELDS } from '../fragments/postListFields';

/** A page of a list of posts. */
export const GET_POST_LIST: TypedDocumentNode<GetPostListQuery, GetPostListQueryVariables> = gql`
  query GetPostList($input: GetListInput!) {
    getPostList(input: $input) {
      homefeedHighlights
      unreadCount
      postList {
        ...postListFields
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
  ${POST_LIST_FIELDS}
`;
