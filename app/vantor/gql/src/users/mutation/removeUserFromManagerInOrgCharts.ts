import { graphql } from 'app/vantor/gql/graphql';

/** Removes the link between a member and their manager. */
export const REMOVE_USER_FROM_MANAGER_IN_ORG_CHARTS = graphql(`
  mutation RemoveUserFromManagerInOrgCharts($input: UpdateOrgChartUserInput!) {
    removeUserFromManagerInOrgCharts(input: $input)
  }
`);
