import { graphql } from 'app/vantor/gql/graphql';

/** For chats: in a large room these are thousands. */
export const GET_ROOM_MEMBER_IDS = graphql(`
  query GetRoomMemberIds($roomId: Int!) {
    getRoom(roomId: $roomId) {
      id
      membersIds
    }
  }
`);
