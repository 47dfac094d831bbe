import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_SUMMARY_FIELDS } from 'app/vantor/gql/src/rooms/fragments/roomSummaryFields';

/** Summaries of the member's rooms. */
export const GET_ROOMS = graphql(
  `
    query GetRooms($visibility: String) {
      getRooms(visibility: $visibility) {
        ...roomSummaryFields
      }
    }
  `,
  ROOM_SUMMARY_FIELDS,
);
