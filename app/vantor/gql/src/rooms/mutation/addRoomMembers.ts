/*
 * Adds members to a room and returns a page of users with its cursor, where `ADD_MEMBERS_TO_ROOM`
 * returns just the total.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const ADD_ROOM_MEMBERS = graphql(`
  mutation AddRoomMembers($input: AddRoomMembersInput!) {
    addRoomMembers(input: $input) {
      userList {
        id
        displayName
        avatarSrc
        email
        external
        isRoomAdmin
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);
