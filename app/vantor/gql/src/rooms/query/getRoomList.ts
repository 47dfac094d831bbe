import { graphql } from 'app/vantor/gql/graphql';

/** A page of a member's rooms. */
export const GET_ROOM_LIST = graphql(`
  query GetRoomList($input: GetListInput!) {
    getRoomList(input: $input) {
      roomList {
        name
        id
        iconUrl
        svgIcon {
          name
          color
          secondaryColor
          backgroundColor
          spin
          type
        }
        roomUser {
          id
          isAdmin
        }
      }
      cursor {
        page
        lastId
        hasMore
      }
    }
  }
`);
