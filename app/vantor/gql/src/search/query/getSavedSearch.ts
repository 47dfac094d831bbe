import { graphql } from 'app/vantor/gql/graphql';
import { SAVED_SEARCH_FIELDS } from '../fragments/savedSearchFields';

/** The member's saved search with this id or search string. */
export const GET_SAVED_SEARCH = graphql(
  `
    query GetSavedSearch($input: SavedSearchInput!) {
      getSavedSearch(input: $input) {
        ...savedSearchFields
      }
    }
  `,
  SAVED_SEARCH_FIELDS,
);
