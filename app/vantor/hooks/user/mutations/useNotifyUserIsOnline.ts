import { useMutation } from '@apollo/client/react';
import { NOTIFY_USER_IS_ONLINE } from 'app/vantor/gql/src/users/mutation/notifyUserIsOnline';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useAppSettings } from 'lib/ui';
import { useCallback } from 'react';

/** Reports the member as online over the WebSocket. Use only inside the signed-in shell. */
export function useNotifyUserIsOnline() {
  const { quibp_id: appId } = useAppSettings();
  const { data: user } = useUser();
  const userId = user?.id;
  const [notify] = useMutation(NOTIFY_USER_IS_ONLINE, { context: { useWS: true } });
  const notifyUserIsOnline = useCallback(() => {
    if (userId !== undefined) void notify({ variables: { appId, userId } });
  }, [notify, appId, userId]);
  return { notifyUserIsOnline };
}
