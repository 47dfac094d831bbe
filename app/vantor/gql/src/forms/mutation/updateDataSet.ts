import { graphql } from 'app/vantor/gql/graphql';

export const UPDATE_DATA_SET = graphql(`
  mutation UpdateDataSet($input: UpdateDataSetInput!) {
    updateDataSet(input: $input) {
      id
      name
      description
      totalDataCount
    }
  }
`);
