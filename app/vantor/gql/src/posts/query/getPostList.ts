import { graphql } from 'app/vantor/gql/graphql';
import { POST_LIST_FIELDS } from '../fragments/postListFields';

/** A page of a list of posts. */
export const GET_POST_LIST = graphql(
  `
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
  `,
  POST_LIST_FIELDS,
);
