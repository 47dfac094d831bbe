import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ResetClientTutorialsMutation,
  ResetClientTutorialsMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Lets a member see every tutorial again. */
export const RESET_CLIENT_TUTORIALS: TypedDocumentNode<
  ResetClientTutorialsMutation,
  ResetClientTutorialsMutationVariables
> = gql`
  mutation ResetClientTutorials($userId: Int!) {
    resetClientTutorials(userId: $userId) {
      id
      tutorials
      redesignTutorials {
        type
        value
      }
    }
  }
`;
