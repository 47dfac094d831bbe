import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetAllRoomsQuery,
  GetAllRoomsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Summaries of all the organisation's rooms, for administrators. */
export const GET_ALL_ROOMS: TypedDocumentNode<GetAllRoomsQuery, GetAllRoomsQueryVariables> = gql`
  query GetAllRooms($visibility: String) {
    getAllRooms(visibility: $visibility) {
      name
      id
      containsEvents
      membersIds
      showPostsInHomefeed
      homefeedRemovalLocked
      defaultHidePostsFromHomefeed
      iconUrl
      svgIcon {
        backgroundColor
        color
        name
        secondaryColor
        spin
        type
      }
    }
  }
`;
