import { graphql } from 'app/vantor/gql/graphql';

/** Saves a search under a name and subscribes to it. */
export const SUBSCRIBE_TO_SEARCH = graphql(`
  mutation SubscribeToSearch($input: SavedSearchInput!) {
    subscribeToSearch(input: $input) {
      id
      name
      searchValue
      subscribed
    }
  }
`);
