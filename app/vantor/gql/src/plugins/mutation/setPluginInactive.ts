import { graphql } from 'app/vantor/gql/graphql';

/** Switches a plugin off. */
export const SET_PLUGIN_INACTIVE = graphql(`
  mutation SetPluginInactive($pluginId: Int!) {
    setPluginInactive(pluginId: $pluginId) {
      id
      appId
      active
    }
  }
`);
