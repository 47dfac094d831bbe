import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetRoomUsersCSVQuery,
  GetRoomUsersCSVQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** The URL of a CSV export of the room's members. */
export const GET_ROOM_USERS_CSV: TypedDocumentNode<
  GetRoomUsersCSVQuery,
  GetRoomUsersCSVQueryVariables
> = gql`
  query GetRoomUsersCSV($roomId: Int!) {
    getRoomUsersCSV(roomId: $roomId)
  }
`;
