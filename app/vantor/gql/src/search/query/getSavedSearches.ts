import { graphql } from 'app/vantor/gql/graphql';
import { SAVED_SEARCH_FIELDS } from '../fragments/savedSearchFields';

/** The searches that the member subscribes to. */
export const GET_SAVED_SEARCHES = graphql(
  `
    query GetSavedSearches {
      getSavedSearches {
        ...savedSearchFields
      }
    }
  `,
  SAVED_SEARCH_FIELDS,
);
