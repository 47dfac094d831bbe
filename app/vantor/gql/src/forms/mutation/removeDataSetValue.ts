import { graphql } from 'app/vantor/gql/graphql';

export const REMOVE_DATA_SET_VALUE = graphql(`
  mutation RemoveDataSetValue($input: RemoveDataSetValueInput!) {
    removeDataSetValue(input: $input)
  }
`);
