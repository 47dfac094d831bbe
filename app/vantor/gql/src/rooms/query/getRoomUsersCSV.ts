import { graphql } from 'app/vantor/gql/graphql';

/** The URL of a CSV export of the room's members. */
export const GET_ROOM_USERS_CSV = graphql(`
  query GetRoomUsersCSV($roomId: Int!) {
    getRoomUsersCSV(roomId: $roomId)
  }
`);
