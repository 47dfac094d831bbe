/*
 * Deletes a collection by id; the result has no subfields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const DELETE_COLLECTION = graphql(`
  mutation DeleteCollection($collectionId: Int!) {
    deleteCollection(collectionId: $collectionId)
  }
`);
