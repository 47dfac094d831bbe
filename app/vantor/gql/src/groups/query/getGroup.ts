import { graphql } from 'app/vantor/gql/graphql';

export const GET_GROUP = graphql(`
  query GetGroup($id: Int!) {
    getGroup(id: $id) {
      id
      name
    }
  }
`);
