import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  RenotifyViewerInputUsersMutation,
  RenotifyViewerInputUsersMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Tells those who gave one answer to a post's question once more. */
export const RENOTIFY_VIEWER_INPUT_USERS: TypedDocumentNode<
  RenotifyViewerInputUsersMutation,
  RenotifyViewerInputUsersMutationVariables
> = gql`
  mutation RenotifyViewerInputUsers($postId: Int!, $viewerInputValue: String!) {
    renotifyViewerInputUsers(postId: $postId, viewerInputValue: $viewerInputValue)
  }
`;
