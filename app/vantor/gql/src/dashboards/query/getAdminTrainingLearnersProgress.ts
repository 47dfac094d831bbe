/*
 * Overall totals for the administrators' learner view; it takes no input.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_ADMIN_TRAINING_LEARNERS_PROGRESS = graphql(`
  query GetAdminTrainingLearnersProgress {
    getAdminTrainingLearnersProgress {
      totalLessons
      totalLearners
      totalCourses
    }
  }
`);
