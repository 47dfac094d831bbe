import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  JoinRoomMutation,
  JoinRoomMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Adds the member to a room. */
export const JOIN_ROOM: TypedDocumentNode<JoinRoomMutation, JoinRoomMutationVariables> = gql`
  mutation JoinRoom($roomId: Int!) {
    joinRoom(roomId: $roomId) {
      id
      isMember
    }
  }
`;
