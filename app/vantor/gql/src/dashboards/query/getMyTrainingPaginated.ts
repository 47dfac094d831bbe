/*
 * One page of the member's own courses. Unlike the administrators' list it selects only lesson
 * counts, as learner counts concern the whole course.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { TRAINING_DASHBOARD_COURSE } from '../fragments/trainingDashboardCourse';

export const GET_MY_TRAINING_PAGINATED = graphql(
  `
  query GetMyTrainingPaginated($input: TrainingInput!) {
    getMyTrainingPaginated(input: $input) {
      courses {
        ...trainingDashboardCourse
        trainingDashboard {
          totalLessons
          lessonsCompleted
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
