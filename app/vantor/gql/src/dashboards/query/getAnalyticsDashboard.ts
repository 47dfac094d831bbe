import { graphql } from 'app/vantor/gql/graphql';

/** A room's figures for one month. */
export const GET_ANALYTICS_DASHBOARD = graphql(`
  query GetAnalyticsDashboard($input: AnalyticsDashboardInput!) {
    getAnalyticsDashboard(input: $input)
  }
`);
