import { graphql } from 'app/vantor/gql/graphql';
import { PLUGIN_DETAILS_FIELDS } from '../fragments/pluginDetailsFragment';

/** Changes a plugin's settings. */
export const UPDATE_PLUGIN = graphql(
  `
    mutation UpdatePlugin($input: UpdatePluginInput!) {
      updatePlugin(input: $input) {
        ...pluginDetailsFields
      }
    }
  `,
  PLUGIN_DETAILS_FIELDS,
);
