/*
 * One page of courses for administrators, each with lesson and learner counts. The cursor holds a
 * page number and `hasMore`, but no last id as the chat's cursor does.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { TRAINING_DASHBOARD_COURSE } from '../fragments/trainingDashboardCourse';

export const GET_ADMIN_TRAINING_COURSES_PAGINATED = graphql(
  `
  query GetAdminTrainingCoursesPaginated($input: TrainingInput!) {
    getAdminTrainingCoursesPaginated(input: $input) {
      courses {
        ...trainingDashboardCourse
        trainingDashboard {
          totalLessons
          lessonsCompleted
          totalLearners
          learnersCompleted
        }
      }
      cursor {
        page
        hasMore
      }
    }
  }
`,
  TRAINING_DASHBOARD_COURSE,
);
