import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CreatePluginMutation,
  CreatePluginMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { PLUGIN_DETAILS_FIELDS } from '../fragments/pluginDetailsFragment';

/** Adds a plugin. */
export const CREATE_PLUGIN: TypedDocumentNode<CreatePluginMutation, CreatePluginMutationVariables> =
  gql`
  mutation CreatePlugin($input: CreatePluginInput!) {
    createPlugin(input: $input) {
      ...pluginDetailsFields
    }
  }
  ${PLUGIN_DETAILS_FIELDS}
`;
