import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetCountForRoomQuery,
  GetCountForRoomQueryVariables,
} from 'app/vantor/gql/generated/operations';

/** The unread counts that an event in a room has changed. */
export const GET_COUNT_FOR_ROOM: TypedDocumentNode<
  GetCountForRoomQuery,
  GetCountForRoomQueryVariables
> = gql`
  query GetCountForRoom($action: String!, $roomId: Int!) {
    getCountForRoom(action: $action, roomId: $roomId)
  }
`;
