/*
 * Overall totals for the administrators' course view, without completion counts or paging.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_ADMIN_TRAINING_COURSES_PROGRESS = graphql(`
  query GetAdminTrainingCoursesProgress {
    getAdminTrainingCoursesProgress {
      totalCourses
      totalLearners
      totalLessons
    }
  }
`);
