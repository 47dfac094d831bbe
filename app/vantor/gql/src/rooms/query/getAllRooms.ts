import { graphql } from 'app/vantor/gql/graphql';
import { ROOM_SUMMARY_FIELDS } from 'app/vantor/gql/src/rooms/fragments/roomSummaryFields';

/** Summaries of all the organisation's rooms, for administrators. */
export const GET_ALL_ROOMS = graphql(
  `
    query GetAllRooms($visibility: String) {
      getAllRooms(visibility: $visibility) {
        ...roomSummaryFields
      }
    }
  `,
  ROOM_SUMMARY_FIELDS,
);
