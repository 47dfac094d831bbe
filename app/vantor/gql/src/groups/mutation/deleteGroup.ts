import { graphql } from 'app/vantor/gql/graphql';

export const DELETE_GROUP = graphql(`
  mutation DeleteGroup($groupId: Int!) {
    deleteGroup(groupId: $groupId) {
      id
      appId
    }
  }
`);
