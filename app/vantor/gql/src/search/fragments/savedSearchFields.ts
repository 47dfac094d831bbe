/*
 * The fields of a saved search that both saved-search queries share.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SAVED_SEARCH_FIELDS = graphql(`
  fragment savedSearchFields on SavedSearch {
    id
    name
    params
    subscribed
    typeSpecificProps
  }
`);
