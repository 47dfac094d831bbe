/*
 * One page of learners for administrators, each with completed and total lessons and courses. It
 * takes the same input type as the course list, but counts per learner instead of per course.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { TRAINING_DASHBOARD_LEARNER } from '../fragments/trainingDashboardLearner';

export const GET_ADMIN_TRAINING_LEARNERS_PAGINATED = graphql(
  `
  query GetAdminTrainingLearnersPaginated($input: TrainingInput!) {
    getAdminTrainingLearnersPaginated(input: $input) {
      learners {
        ...trainingDashboardLearner
        trainingDashboard {
          totalLessons
          lessonsCompleted
          totalCourses
          coursesCompleted
        }
      }
      cursor {
        page
        hasMore
      }
    }
  }
`,
  TRAINING_DASHBOARD_LEARNER,
);
