import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  NotifyUserIsOnlineMutation,
  NotifyUserIsOnlineMutationVariables,
} from 'app/vantor/gql/generated/operations';

/** Broadcasts that a member is online. */
export const NOTIFY_USER_IS_ONLINE: TypedDocumentNode<
  NotifyUserIsOnlineMutation,
  NotifyUserIsOnlineMutationVariables
> = gql`
  mutation NotifyUserIsOnline($appId: Int!, $userId: Int!) {
    notifyUserIsOnline(appId: $appId, userId: $userId) {
      appId
      userId
      timestamp
      type
    }
  }
`;
