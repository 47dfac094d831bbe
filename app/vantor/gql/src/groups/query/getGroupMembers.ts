import { graphql } from 'app/vantor/gql/graphql';

export const GET_GROUP_MEMBERS = graphql(`
  query GetGroupMembers($input: GroupSearchInput!) {
    getGroupMembers(input: $input) {
      members {
        id
        displayName
        alias
        avatarSrc
      }
      cursor {
        page
        hasMore
        lastId
      }
    }
  }
`);
