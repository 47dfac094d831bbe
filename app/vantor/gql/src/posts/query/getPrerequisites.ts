import { graphql } from 'app/vantor/gql/graphql';
import { POST_LIST_FIELDS } from '../fragments/postListFields';

/** A page of the posts that a post requires to be done first. */
export const GET_PREREQUISITES = graphql(
  `
    query GetPrerequisites($input: PrerequisitesInput!) {
      getPrerequisites(input: $input) {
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
