import { graphql } from 'app/vantor/gql/graphql';

/** A data set without its entries, which are listed by searching. */
export const GET_DATA_SET = graphql(`
  query GetDataSet($dataSetId: Int!) {
    getDataSet(dataSetId: $dataSetId) {
      id
      name
      description
      totalDataCount
    }
  }
`);
