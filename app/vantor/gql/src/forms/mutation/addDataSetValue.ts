import { graphql } from 'app/vantor/gql/graphql';

export const ADD_DATA_SET_VALUE = graphql(`
  mutation AddDataSetValue($input: AddDataSetValueInput!) {
    addDataSetValue(input: $input)
  }
`);
