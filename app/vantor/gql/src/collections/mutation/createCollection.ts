/*
 * Creates a collection; the result is a plain value without subfields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const CREATE_COLLECTION = graphql(`
  mutation createCollection($input: CollectionInput!) {
    createCollection(input: $input)
  }
`);
