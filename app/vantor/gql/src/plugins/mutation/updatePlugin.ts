import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UpdatePluginMutation,
  UpdatePluginMutationVariables,
} from 'app/vantor/gql/generated/operations';
import { PLUGIN_DETAILS_FIELDS } from '../fragments/pluginDetailsFragment';

/** Changes a plugin's settings. */
export const UPDATE_PLUGIN: TypedDocumentNode<UpdatePluginMutation, UpdatePluginMutationVariables> =
  gql`
  mutation UpdatePlugin($input: UpdatePluginInput!) {
    updatePlugin(input: $input) {
      ...pluginDetailsFields
    }
  }
  ${PLUGIN_DETAILS_FIELDS}
`;
