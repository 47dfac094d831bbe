import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  DeletePluginMutation,
  DeletePluginMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Removes a plugin. */
export const DELETE_PLUGIN: TypedDocumentNode<DeletePluginMutation, DeletePluginMutationVariables> =
  gql`
  mutation DeletePlugin($pluginId: Int!) {
    deletePlugin(pluginId: $pluginId) {
      id
      appId
      deleted
    }
  }
`;
