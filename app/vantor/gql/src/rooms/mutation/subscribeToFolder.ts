import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  SubscribeToFolderMutation,
  SubscribeToFolderMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Subscribes the member to new posts in a folder. */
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
