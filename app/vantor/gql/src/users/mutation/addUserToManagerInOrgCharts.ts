import { graphql } from 'app/vantor/gql/graphql';

/** Makes a member report to a manager. */
export const ADD_USER_TO_MANAGER_IN_ORG_CHARTS = graphql(`
  mutation AddUserToManagerInOrgCharts($input: UpdateOrgChartUserInput!) {
    addUserToManagerInOrgCharts(input: $input)
  }
`);
