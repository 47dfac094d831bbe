import { graphql } from 'app/vantor/gql/graphql';

/** Deletes a room or chat with its content. */
export const DELETE_ROOM = graphql(`
  mutation DeleteRoom($roomId: Int!) {
    deleteRoom(roomId: $roomId) {
      id
      deleted
    }
  }
`);
