import type { AdminLevel } from 'app/types';
import { setting } from 'app/vantor/client/queueLink';
import { SET_USER_ADMIN_LEVEL } from 'app/vantor/gql/src/users/mutation/setUserAdminLevel';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Changes a member's account role. */
export function useSetUserAdminLevel({ userId }: { userId: number }) {
  const [setUserAminLevel, state] = useAction(
    SET_USER_ADMIN_LEVEL,
    ({ adminLevel }: { adminLevel: AdminLevel }) => ({
      variables: { input: { userId, adminLevel } },
      context: setting(`account:${userId}`),
    }),
  );
  return { setUserAminLevel, ...state };
}
