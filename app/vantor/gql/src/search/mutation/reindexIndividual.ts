import { graphql } from 'app/vantor/gql/graphql';

/** Reindexes one record in the server's search index. */
export const REINDEX_INDIVIDUAL = graphql(`
  mutation ReindexIndividual($input: ReindexIndividualInput!) {
    reindexIndividual(input: $input)
  }
`);
