import { graphql } from 'app/vantor/gql/graphql';

export const REINDEX_GROUPS = graphql(`
  mutation ReindexGroups {
    reindexGroups
  }
`);
