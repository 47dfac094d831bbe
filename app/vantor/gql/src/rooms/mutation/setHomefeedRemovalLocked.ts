import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetHomefeedRemovalLockedMutation,
  SetHomefeedRemovalLockedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Keeps members from taking a room out of their home feeds. */
export const SET_HOMEFEED_REMOVAL_LOCKED: TypedDocumentNode<
  SetHomefeedRemovalLockedMutation,
  SetHomefeedRemovalLockedMutationVariables
> = gql`
  mutation SetHomefeedRemovalLocked($roomId: Int!) {
    setHomefeedRemovalLocked(roomId: $roomId) {
      id
      homefeedRemovalLocked
    }
  }
`;
