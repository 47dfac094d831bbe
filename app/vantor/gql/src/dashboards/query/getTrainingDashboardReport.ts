/*
 * The training report has an input type separate from the dashboard's.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_TRAINING_DASHBOARD_REPORT = graphql(`
  query GetTrainingDashboardReport($input: TrainingDashboardReportInput!) {
    getTrainingDashboardReport(input: $input)
  }
`);
