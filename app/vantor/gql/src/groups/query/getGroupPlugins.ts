import { graphql } from 'app/vantor/gql/graphql';

export const GET_GROUP_PLUGINS = graphql(`
  query GetGroupPlugins($input: GroupSearchInput!) {
    getGroupPlugins(input: $input) {
      plugins {
        id
        type
        value
        iconName
        iconUrl
        label
      }
      cursor {
        page
        hasMore
        lastId
      }
    }
  }
`);
