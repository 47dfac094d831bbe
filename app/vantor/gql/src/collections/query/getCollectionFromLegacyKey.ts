/*
 * Loads one collection by a string key, for callers that hold a legacy key instead of the id.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { COLLECTION_DETAILS_FIELDS } from '../fragments/collectionDetailsFragment';

export const GET_COLLECTION_FROM_LEGACY_KEY = graphql(
  `
    query GetCollectionFromLegacyKey($key: String!) {
      getCollectionFromLegacyKey(key: $key) {
        ...collectionDetailsFields
      }
    }
  `,
  COLLECTION_DETAILS_FIELDS,
);
