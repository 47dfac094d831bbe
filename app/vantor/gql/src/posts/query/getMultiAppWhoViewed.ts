import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetMultiAppWhoViewedQuery,
  GetMultiAppWhoViewedQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Has a report of who viewed a post sent by mail. */
export const GET_MULTI_APP_WHO_VIEWED: TypedDocumentNode<
  GetMultiAppWhoViewedQuery,
  GetMultiAppWhoViewedQueryVariables
> = gql`
  query GetMultiAppWhoViewed($input: MultiAppWhoViewedInput!) {
    getMultiAppWhoViewed(input: $input)
  }
`;
