import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetMultiAppWhoViewedQuery,
  GetMultiAppWhoViewedQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Requests an emailed report of who viewed a post. */
export const GET_MULTI_APP_WHO_VIEWED: TypedDocumentNode<
  GetMultiAppWhoViewedQuery,
  GetMultiAppWhoViewedQueryVariables
> = gql`
  query GetMultiAppWhoViewed($input: MultiAppWhoViewedInput!) {
    getMultiAppWhoViewed(input: $input)
  }
`;
