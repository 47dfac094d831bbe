import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetAllRoomsQuery,
  GetAllRoomsQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** Every room of the organisation in short, for administrators. */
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
