import { graphql } from 'app/vantor/gql/graphql';

/** A plugin as administrators see it. */
export const PLUGIN_DETAILS_FIELDS = graphql(`
  fragment pluginDetailsFields on Plugin {
    id
    appId
    label
    description
    type
    typeSpecificProps
    options
    isLegacy
    active
    acl {
      security
      includeUserGroupIds
      excludeUserGroupIds
    }
    deleted
  }
`);
