/*
 * Makes a member an owner of a room. The result omits the `admins` list.
 */
import { graphql } from 'app/vantor/gql/graphql';

export const SET_MEMBER_AS_ROOM_OWNER = graphql(`
  mutation setMemberAsRoomOwner($input: SetMemberAsRoomOwnerInput!) {
    setMemberAsRoomOwner(input: $input) {
      id
    }
  }
`);
