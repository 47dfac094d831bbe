import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RenotifyViewerInputUsersMutation,
  RenotifyViewerInputUsersMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Re-notifies members who gave a particular answer to a post's question. */
export const RENOTIFY_VIEWER_INPUT_USERS: TypedDocumentNode<
  RenotifyViewerInputUsersMutation,
  RenotifyViewerInputUsersMutationVariables
> = gql`
  mutation RenotifyViewerInputUsers($postId: Int!, $viewerInputValue: String!) {
    renotifyViewerInputUsers(postId: $postId, viewerInputValue: $viewerInputValue)
  }
`;
