/*
 * Ends a saved search's subscription and returns its new subscribed state.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const UNSUBSCRIBE_FROM_SEARCH = graphql(`
  mutation UnsubscribeFromSearch($input: SavedSearchInput!) {
    unsubscribeFromSearch(input: $input) {
      id
      subscribed
    }
  }
`);
