import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetMySettingsQuery,
  GetMySettingsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** The signed-in member's own record. */
export const GET_USER: TypedDocumentNode<GetMySettingsQuery, GetMySettingsQueryVariables> = gql`
  query GetMySettings {
    getMySettings {
      id
      displayName
      adminLevel
    }
  }
`;
