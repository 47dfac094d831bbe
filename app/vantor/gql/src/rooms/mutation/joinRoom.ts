import { graphql } from 'app/vantor/gql/graphql';

/** Adds the member to a room. */
export const JOIN_ROOM = graphql(`
  mutation JoinRoom($roomId: Int!) {
    joinRoom(roomId: $roomId) {
      id
      isMember
    }
  }
`);
