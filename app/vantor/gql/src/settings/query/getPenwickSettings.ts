import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPenwickSettingsQuery,
  GetPenwickSettingsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Options of the rich-text editor. */
export const GET_PENWICK_SETTINGS: TypedDocumentNode<
  GetPenwickSettingsQuery,
  GetPenwickSettingsQueryVariables
> = gql`
  query GetPenwickSettings {
    getPenwickSettings {
      id
      settings
    }
  }
`;
