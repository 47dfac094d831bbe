import { setting } from 'app/vantor/client/queueLink';
import { SET_USER_CHAT_INACTIVE_TIME_MINUTES } from 'app/vantor/gql/src/users/mutation/setUserChatInactiveTimeMinutes';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Sets how long a member must be away before chat messages are notified; 0 for at once. */
export function useSetUserChatInactiveTimeMinutes({ userId }: { userId: number }) {
  const [setUserChatInactiveTimeMinutes, state] = useAction(
    SET_USER_CHAT_INACTIVE_TIME_MINUTES,
    (minutes: number) => ({
      variables: { input: { userId, minutes } },
      context: setting(`notificationSettings:${userId}`),
    }),
  );
  return { setUserChatInactiveTimeMinutes, ...state };
}
