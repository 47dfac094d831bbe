import { graphql } from 'app/vantor/gql/graphql';

/** The signed-in member's active plugins, of all types. */
export const GET_PLUGINS = graphql(`
  query GetPlugins {
    getPlugins {
      id
      appId
      label
      description
      type
      typeSpecificProps
    }
  }
`);
