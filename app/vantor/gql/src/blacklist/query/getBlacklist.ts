/*
 * The blacklist's entries, each with its `deleted` flag.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_BLACKLIST = graphql(`
  query GetBlacklist {
    getBlacklist {
      id
      text
      type
      deleted
    }
  }
`);
