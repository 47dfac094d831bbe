import { graphql } from 'app/vantor/gql/graphql';

/** Options of the rich-text editor. */
export const GET_PENWICK_SETTINGS = graphql(`
  query GetPenwickSettings {
    getPenwickSettings {
      id
      settings
    }
  }
`);
