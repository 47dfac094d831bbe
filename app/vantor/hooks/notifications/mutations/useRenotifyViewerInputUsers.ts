import { RENOTIFY_VIEWER_INPUT_USERS } from 'app/vantor/gql/src/notifications/mutation/renotifyViewerInputUsers';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Re-notifies members who gave a particular answer to a post's question. */
export function useRenotifyViewerInputUsers(variables: {
  postId: number;
  viewerInputValue: string;
}) {
  const [renotifyViewerInputUsers] = useAction(RENOTIFY_VIEWER_INPUT_USERS, () => ({ variables }));
  return { renotifyViewerInputUsers };
}
