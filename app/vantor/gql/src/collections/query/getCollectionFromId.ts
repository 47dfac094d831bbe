/*
 * Loads one collection by its numeric id, with the same fields as the lookup by legacy key.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { COLLECTION_DETAILS_FIELDS } from '../fragments/collectionDetailsFragment';

export const GET_COLLECTION_FROM_ID = graphql(
  `
    query GetCollectionFromId($id: Int!) {
      getCollectionFromId(id: $id) {
        ...collectionDetailsFields
      }
    }
  `,
  COLLECTION_DETAILS_FIELDS,
);
