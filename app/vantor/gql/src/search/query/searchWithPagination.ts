import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SearchWithPaginationQuery,
  SearchWithPaginationQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** One page of search results: members, rooms, hashtags and the like. */
export const SEARCH: TypedDocumentNode<
  SearchWithPaginationQuery,
  SearchWithPaginationQueryVariables
> = gql`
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
`;
