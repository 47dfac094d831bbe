import { gql } from '@apollo/client';

/** A plugin as administrators see it. */
export const PLUGIN_DETAILS_FIELDS = gql`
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
`;
