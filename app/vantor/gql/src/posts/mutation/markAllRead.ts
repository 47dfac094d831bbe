import { graphql } from 'app/vantor/gql/graphql';

/** Marks all of a list as read. */
export const MARK_ALL_READ = graphql(`
  mutation MarkAllRead($input: MarkAllReadInput!) {
    markAllRead(input: $input)
  }
`);
