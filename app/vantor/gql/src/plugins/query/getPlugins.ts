import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPluginsQuery,
  GetPluginsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** The plugins of every kind that are in force for the signed-in member. */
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
