import { graphql } from 'app/vantor/gql/graphql';

/** One page of search results: members, rooms, hashtags and the like. */
export const SEARCH = graphql(`
  query SearchWithPagination($input: SearchByTypeInput!, $cursor: SearchCursorInput) {
    searchWithPagination(input: $input, cursor: $cursor) {
      results {
        id
        type
        label
        typeSpecificProps
      }
      cursor {
        page
        hasMore
      }
    }
  }
`);
