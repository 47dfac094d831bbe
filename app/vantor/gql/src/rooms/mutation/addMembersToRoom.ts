/*
 * Adds members to a room and returns its new member total, not the members.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const ADD_MEMBERS_TO_ROOM = graphql(`
  mutation AddMembersToRoom($input: AddMembersToRoomInput!) {
    addMembersToRoom(input: $input) {
      id
      totalMembers
    }
  }
`);
