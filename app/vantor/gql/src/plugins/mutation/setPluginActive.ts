import { graphql } from 'app/vantor/gql/graphql';

/** Switches a plugin on. */
export const SET_PLUGIN_ACTIVE = graphql(`
  mutation SetPluginActive($pluginId: Int!) {
    setPluginActive(pluginId: $pluginId) {
      id
      appId
      active
    }
  }
`);
