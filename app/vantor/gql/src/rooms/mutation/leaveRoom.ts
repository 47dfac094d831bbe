/*
 * Takes the member out of a room. The result omits `isMember`, which `JOIN_ROOM` selects.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const LEAVE_ROOM = graphql(`
  mutation LeaveRoom($roomId: Int!) {
    leaveRoom(roomId: $roomId) {
      id
    }
  }
`);
