import { RENOTIFY_POST_USERS } from 'app/vantor/gql/src/notifications/mutation/renotifyPostUsers';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Tells those who have not read a post, or one of its comments, once more. */
export function useRenotifyPostUsers(variables: { postId: number; commentId?: number }) {
  const [renotifyPostUsers] = useAction(RENOTIFY_POST_USERS, () => ({ variables }));
  return { renotifyPostUsers };
}
