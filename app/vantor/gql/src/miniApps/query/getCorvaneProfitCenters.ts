import { graphql } from 'app/vantor/gql/graphql';

export const GET_CORVANE_PROFIT_CENTERS = graphql(`
  query GetCorvaneProfitCenters($input: CorvaneProfitCentersInput!) {
    getCorvaneProfitCenters(input: $input) {
      profitCenters {
        id
        name
        segmentCategory
        segment
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);
