import { graphql } from 'app/vantor/gql/graphql';
import { PLUGIN_DETAILS_FIELDS } from '../fragments/pluginDetailsFragment';

/** Emits when a plugin changes. */
export const PLUGIN_UPDATED = graphql(
  `
    subscription PluginUpdated($appId: Int!) {
      pluginUpdated(appId: $appId) {
        ...pluginDetailsFields
      }
    }
  `,
  PLUGIN_DETAILS_FIELDS,
);
