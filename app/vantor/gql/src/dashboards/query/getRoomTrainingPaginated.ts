/*
 * One page of a room's learners. Besides the counts, each learner carries a list of lessons with
 * their completion, and `postId` ties a lesson to its post.
 */
import { graphql } from 'app/vantor/gql/graphql';
import { TRAINING_DASHBOARD_LEARNER } from '../fragments/trainingDashboardLearner';

export const GET_ROOM_TRAINING_PAGINATED = graphql(
  `
  query GetRoomTrainingPaginated($input: RoomTrainingInput!) {
    getRoomTrainingPaginated(input: $input) {
      learners {
        ...trainingDashboardLearner
        trainingDashboard {
          totalLessons
          lessonsCompleted
          lessons {
            postId
            name
            completed
          }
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
