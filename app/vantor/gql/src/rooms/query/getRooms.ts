import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetRoomsQuery, GetRoomsQueryVariables } from 'app/vantor/gql/generated/operations';

/** Summaries of the member's rooms. */
export const GET_ROOMS: TypedDocumentNode<GetRoomsQuery, GetRoomsQueryVariables> = gql`
  query GetRooms($visibility: String) {
    getRooms(visibility: $visibility) {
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
