import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetRoomListQuery,
  GetRoomListQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** A page of a member's rooms. */
export const GET_ROOM_LIST: TypedDocumentNode<GetRoomListQuery, GetRoomListQueryVariables> = gql`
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
`;
