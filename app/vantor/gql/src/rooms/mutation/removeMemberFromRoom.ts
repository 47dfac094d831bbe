/*
 * Takes one member out of a room and returns the room's new member total.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const REMOVE_MEMBER_FROM_ROOM = graphql(`
  mutation RemoveMemberFromRoom($input: RemoveMemberFromRoomInput!) {
    removeMemberFromRoom(input: $input) {
      id
      totalMembers
    }
  }
`);
