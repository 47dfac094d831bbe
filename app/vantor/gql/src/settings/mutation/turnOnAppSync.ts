import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  TurnOnAppSyncMutation,
  TurnOnAppSyncMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Moves the organisation to the managed back end. */
export const TURN_ON_APP_SYNC: TypedDocumentNode<
  TurnOnAppSyncMutation,
  TurnOnAppSyncMutationVariables
> = gql`
  mutation TurnOnAppSync {
    turnOnAppSync
  }
`;
