import { graphql } from 'app/vantor/gql/graphql';

export const CREATE_DATA_SET = graphql(`
  mutation CreateDataSet($name: String!) {
    createDataSet(name: $name) {
      id
      name
      description
      totalDataCount
    }
  }
`);
