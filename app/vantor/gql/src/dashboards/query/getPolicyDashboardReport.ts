/*
 * The report takes the same input type as the policy dashboard.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_POLICY_DASHBOARD_REPORT = graphql(`
  query GetPolicyDashboardReport($input: PolicyDashboardInput!) {
    getPolicyDashboardReport(input: $input)
  }
`);
