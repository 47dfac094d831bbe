/*
 * One page of the training dashboard; `items` and `progress` arrive as values without subfields.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_TRAINING_DASHBOARD = graphql(`
  query GetTrainingDashboard($input: TrainingDashboardInput!) {
    getTrainingDashboard(input: $input) {
      trainingDashboard {
        items
        progress
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);
