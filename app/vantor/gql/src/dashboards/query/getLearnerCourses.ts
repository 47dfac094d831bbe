/*
 * The courses of one learner, chosen by user id.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const GET_LEARNER_COURSES = graphql(`
  query GetLearnerCourses($userId: Int!) {
    getLearnerCourses(userId: $userId)
  }
`);
