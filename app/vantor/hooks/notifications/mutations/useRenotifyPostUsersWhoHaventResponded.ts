import { RENOTIFY_POST_USERS_WHO_HAVENT_RESPONDED } from 'app/vantor/gql/src/notifications/mutation/renotifyPostUsersWhoHaventResponded';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Re-notifies members who have not answered a post's question. */
export function useRenotifyPostUsersWhoHaventResponded(variables: { postId: number }) {
  const [renotifyPostUsersWhoHaventResponded] = useAction(
    RENOTIFY_POST_USERS_WHO_HAVENT_RESPONDED,
    () => ({ variables }),
  );
  return { renotifyPostUsersWhoHaventResponded };
}
