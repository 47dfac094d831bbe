import { graphql } from 'app/vantor/gql/graphql';

/** Mails the organisation's figures as CSV. */
export const GET_ENGAGEMENT_ANALYTICS_DASHBOARD_REPORT = graphql(`
  query GetEngagementAnalyticsDashboardReport($input: EngagementAnalyticsDashboardReportInput!) {
    getEngagementAnalyticsDashboardReport(input: $input)
  }
`);
