import { graphql } from 'app/vantor/gql/graphql';
import { PLUGIN_DETAILS_FIELDS } from '../fragments/pluginDetailsFragment';

/** All of the organisation's plugins, for administrators. */
export const GET_ALL_PLUGINS = graphql(
  `
    query GetAllPlugins {
      getAllPlugins {
        ...pluginDetailsFields
      }
    }
  `,
  PLUGIN_DETAILS_FIELDS,
);
