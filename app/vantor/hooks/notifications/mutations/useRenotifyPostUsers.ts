import { RENOTIFY_POST_USERS } from 'app/vantor/gql/src/notifications/mutation/renotifyPostUsers';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Re-notifies members who have not read a post, or one of its comments. */
export function useRenotifyPostUsers(variables: { postId: number; commentId: number | null }) {
  const [renotifyPostUsers] = useAction(RENOTIFY_POST_USERS, () => ({ variables }));
  return { renotifyPostUsers };
}
