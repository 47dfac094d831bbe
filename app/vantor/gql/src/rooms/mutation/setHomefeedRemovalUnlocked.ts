import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SetHomefeedRemovalUnlockedMutation,
  SetHomefeedRemovalUnlockedMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Lets members choose again whether a room is in their home feeds. */
export const SET_HOMEFEED_REMOVAL_UNLOCKED: TypedDocumentNode<
  SetHomefeedRemovalUnlockedMutation,
  SetHomefeedRemovalUnlockedMutationVariables
> = gql`
  mutation SetHomefeedRemovalUnlocked($roomId: Int!) {
    setHomefeedRemovalUnlocked(roomId: $roomId) {
      id
      homefeedRemovalLocked
    }
  }
`;
