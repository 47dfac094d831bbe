import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SubscribeToFolderMutation,
  SubscribeToFolderMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Has the member notified of each new post in a folder. */
export const SUBSCRIBE_TO_FOLDER: TypedDocumentNode<
  SubscribeToFolderMutation,
  SubscribeToFolderMutationVariables
> = gql`
  mutation SubscribeToFolder($folderId: Int!) {
    subscribeToFolder(folderId: $folderId) {
      id
      subscribed
    }
  }
`;
