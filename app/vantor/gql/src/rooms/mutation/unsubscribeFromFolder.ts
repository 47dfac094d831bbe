import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  UnsubscribeFromFolderMutation,
  UnsubscribeFromFolderMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Unsubscribes the member from a folder. */
export const UNSUBSCRIBE_FROM_FOLDER: TypedDocumentNode<
  UnsubscribeFromFolderMutation,
  UnsubscribeFromFolderMutationVariables
> = gql`
  mutation UnsubscribeFromFolder($folderId: Int!) {
    unsubscribeFromFolder(folderId: $folderId) {
      id
      subscribed
    }
  }
`;
