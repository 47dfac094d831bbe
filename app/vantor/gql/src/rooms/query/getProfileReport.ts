import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetProfileReportQuery,
  GetProfileReportQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** A member's rooms, events and courses. */
export const GET_PROFILE_REPORT: TypedDocumentNode<
  GetProfileReportQuery,
  GetProfileReportQueryVariables
> = gql`
  query GetProfileReport($userId: Int!) {
    getProfileReport(userId: $userId) {
      sharedRooms
      attendedEvents
      completedCourses
    }
  }
`;
