/*
 * The member's own totals, including the number of completed courses.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_MY_TRAINING_PROGRESS = graphql(`
  query GetMyTrainingProgress {
    getMyTrainingProgress {
      totalCourses
      totalLessons
      coursesCompleted
    }
  }
`);
