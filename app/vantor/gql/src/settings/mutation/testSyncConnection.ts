/*
 * Tries out a sync connection from the given input, without subfields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const TEST_SYNC_CONNECTION = graphql(`
  mutation TestSyncConnection($input: TestSyncConnectionInput!) {
    testSyncConnection(input: $input)
  }
`);
