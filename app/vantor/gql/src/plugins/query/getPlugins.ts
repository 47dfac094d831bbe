import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPluginsQuery,
  GetPluginsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** The signed-in member's active plugins, of all types. */
export const GET_PLUGINS: TypedDocumentNode<GetPluginsQuery, GetPluginsQueryVariables> = gql`
  query GetPlugins {
    getPlugins {
      id
      appId
      label
      description
      type
      typeSpecificProps
    }
  }
`;
