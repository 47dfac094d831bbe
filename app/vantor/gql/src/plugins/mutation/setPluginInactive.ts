import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetPluginInactiveMutation,
  SetPluginInactiveMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Switches a plugin off. */
export const SET_PLUGIN_INACTIVE: TypedDocumentNode<
  SetPluginInactiveMutation,
  SetPluginInactiveMutationVariables
> = gql`
  mutation SetPluginInactive($pluginId: Int!) {
    setPluginInactive(pluginId: $pluginId) {
      id
      appId
      active
    }
  }
`;
