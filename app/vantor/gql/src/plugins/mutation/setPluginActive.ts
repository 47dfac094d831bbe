import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetPluginActiveMutation,
  SetPluginActiveMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Switches a plugin on. */
export const SET_PLUGIN_ACTIVE: TypedDocumentNode<
  SetPluginActiveMutation,
  SetPluginActiveMutationVariables
> = gql`
  mutation SetPluginActive($pluginId: Int!) {
    setPluginActive(pluginId: $pluginId) {
      id
      appId
      active
    }
  }
`;
