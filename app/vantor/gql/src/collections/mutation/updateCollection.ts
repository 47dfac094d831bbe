/*
 * Saves a collection, taking the same input type as creation.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const UPDATE_COLLECTION = graphql(`
  mutation UpdateCollection($input: CollectionInput!) {
    updateCollection(input: $input)
  }
`);
