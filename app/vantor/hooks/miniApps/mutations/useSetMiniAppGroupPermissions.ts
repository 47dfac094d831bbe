import { setting } from 'app/vantor/client/queueLink';
import type { MiniAppGroupsInput } from 'app/vantor/gql/generated/operations';
import { SET_MINI_APP_GROUP_PERMISSIONS } from 'app/vantor/gql/src/miniApps/mutation/setMiniAppGroupPermissions';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Sets the groups whose members can open a mini app. */
export function useSetMiniAppGroupPermissions() {
  const [setGroupPermissions, state] = useAction(
    SET_MINI_APP_GROUP_PERMISSIONS,
    (input: MiniAppGroupsInput) => ({
      variables: { input },
      context: setting(`miniApp:${input.miniAppId}`),
    }),
  );
  return { setGroupPermissions, ...state };
}
