/*
 * Saves the custom fields of the help desk dashboard; the result has no subfields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SET_CUSTOM_HELP_DESK_DASHBOARD_FIELDS = graphql(`
  mutation SetCustomHelpDeskDashboardFields($input: SetCustomHelpDeskDashboardFieldsInput!) {
    setCustomHelpDeskDashboardFields(input: $input)
  }
`);
