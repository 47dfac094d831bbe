import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetRoomQuery, GetRoomQueryVariables } from 'app/vantor/gql/generated/operations';
import { ROOM_DETAILS_FIELDS } from '../fragments/roomDetailsFields';

/** A room with its members and folders. */
export const GET_ROOM: TypedDocumentNode<GetRoomQuery, GetRoomQueryVariables> = gql`
  query GetRoom($roomId: Int!) {
    getRoom(roomId: $roomId) {
      ...roomDetailsFields
    }
  }
  ${ROOM_DETAILS_FIELDS}
`;
