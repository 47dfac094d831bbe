/*
 * Totals for one room's training, with the number of learners who completed it.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_ROOM_TRAINING_PROGRESS = graphql(`
  query GetRoomTrainingProgress($roomId: Int!) {
    getRoomTrainingProgress(roomId: $roomId) {
      totalLessons
      totalLearners
      learnersCompleted
    }
  }
`);
