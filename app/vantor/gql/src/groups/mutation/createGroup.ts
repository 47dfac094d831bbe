import { graphql } from 'app/vantor/gql/graphql';

export const CREATE_GROUP = graphql(`
  mutation CreateGroup($input: CreateGroupInput!) {
    createGroup(input: $input) {
      id
      appId
    }
  }
`);
