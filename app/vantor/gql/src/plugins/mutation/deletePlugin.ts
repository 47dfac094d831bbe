import { graphql } from 'app/vantor/gql/graphql';

/** Removes a plugin. */
export const DELETE_PLUGIN = graphql(`
  mutation DeletePlugin($pluginId: Int!) {
    deletePlugin(pluginId: $pluginId) {
      id
      appId
      deleted
    }
  }
`);
