import { graphql } from 'app/vantor/gql/graphql';

/** A page of the advanced search. */
export const GET_SEARCH_RESULTS = graphql(`
  query GetSearchResults($input: SearchResultsInput) {
    getSearchResults(input: $input) {
      results
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);
