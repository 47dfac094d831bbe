import { graphql } from 'app/vantor/gql/graphql';

/** One entry of a data set. */
export const GET_DATA_SET_DATA = graphql(`
  query GetDataSetData($dataSetDataId: Int!) {
    getDataSetData(dataSetDataId: $dataSetDataId) {
      id
      value
      name
      options
    }
  }
`);
