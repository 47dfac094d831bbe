import { graphql } from 'app/vantor/gql/graphql';

/** A member's rooms, events and courses. */
export const GET_PROFILE_REPORT = graphql(`
  query GetProfileReport($userId: Int!) {
    getProfileReport(userId: $userId) {
      sharedRooms
      attendedEvents
      completedCourses
    }
  }
`);
