/*
 * The help desk figures, returned as one value without subfields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_HELP_DESK_DASHBOARD = graphql(`
  query GetHelpDeskDashboard($input: HelpDeskDashboardInput!) {
    getHelpDeskDashboard(input: $input)
  }
`);
