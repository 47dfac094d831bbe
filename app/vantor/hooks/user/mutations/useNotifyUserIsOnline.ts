import { NOTIFY_USER_IS_ONLINE } from 'app/vantor/gql/src/users/mutation/notifyUserIsOnline';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useAppSettings } from 'lib/ui';
import { useCallback } from 'react';

/** Reports the member as online over the WebSocket. Use only inside the signed-in shell. */
export function useNotifyUserIsOnline() {
  const { quibp_id: appId } = useAppSettings();
  const { data: user } = useUser();
  const userId = user?.id;
  const [notify] = useAction(NOTIFY_USER_IS_ONLINE, (userId: number) => ({
    variables: { appId, userId },
    context: { useWS: true, isNotice: true },
  }));
  const notifyUserIsOnline = useCallback(() => {
    // The next check-in makes up for one that got lost.
    if (userId !== undefined) notify(userId).catch(markHandled);
  }, [notify, userId]);
  return { notifyUserIsOnline };
}
