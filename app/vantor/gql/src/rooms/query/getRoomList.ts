import { graphql } from 'app/vantor/gql/graphql';
import { SVG_ICON_FIELDS } from 'app/vantor/gql/src/icons/svgIconFields';

/** A page of a member's rooms. */
export const GET_ROOM_LIST = graphql(
  `
    query GetRoomList($input: GetListInput!) {
      getRoomList(input: $input) {
        roomList {
          name
          id
          iconUrl
          svgIcon {
            ...svgIconFields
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
  `,
  SVG_ICON_FIELDS,
);
