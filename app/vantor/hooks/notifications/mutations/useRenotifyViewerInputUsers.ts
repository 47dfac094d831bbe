import { RENOTIFY_VIEWER_INPUT_USERS } from 'app/vantor/gql/src/notifications/mutation/renotifyViewerInputUsers';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Tells those who gave one answer to a post's question once more. */
export function useRenotifyViewerInputUsers(variables: {
  postId: number;
  viewerInputValue: string;
}) {
  const [renotifyViewerInputUsers] = useAction(RENOTIFY_VIEWER_INPUT_USERS, () => ({ variables }));
  return { renotifyViewerInputUsers };
}
