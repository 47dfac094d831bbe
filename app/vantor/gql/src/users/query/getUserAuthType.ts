import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetUserAuthTypeQuery,
  GetUserAuthTypeQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** How a member signs in. */
export const GET_USER_AUTH_TYPE: TypedDocumentNode<
  GetUserAuthTypeQuery,
  GetUserAuthTypeQueryVariables
> = gql`
  query GetUserAuthType($userId: Int!) {
    getUserAuthType(userId: $userId)
  }
`;
