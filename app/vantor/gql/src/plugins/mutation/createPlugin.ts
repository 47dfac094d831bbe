import { graphql } from 'app/vantor/gql/graphql';
import { PLUGIN_DETAILS_FIELDS } from '../fragments/pluginDetailsFragment';

/** Adds a plugin. */
export const CREATE_PLUGIN = graphql(
  `
    mutation CreatePlugin($input: CreatePluginInput!) {
      createPlugin(input: $input) {
        ...pluginDetailsFields
      }
    }
  `,
  PLUGIN_DETAILS_FIELDS,
);
