import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  TurnOffAppSyncMutation,
  TurnOffAppSyncMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Moves the organisation back to its own server. */
export const TURN_OFF_APP_SYNC: TypedDocumentNode<
  TurnOffAppSyncMutation,
  TurnOffAppSyncMutationVariables
> = gql`
  mutation TurnOffAppSync {
    turnOffAppSync
  }
`;
