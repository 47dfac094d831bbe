import { graphql } from 'app/vantor/gql/graphql';

export const UPDATE_GROUP = graphql(`
  mutation UpdateGroup($input: UpdateGroupInput!) {
    updateGroup(input: $input) {
      id
      appId
    }
  }
`);
