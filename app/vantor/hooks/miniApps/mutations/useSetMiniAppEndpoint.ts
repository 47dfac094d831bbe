import { setting } from 'app/vantor/client/queueLink';
import type { MiniAppEndpointInput } from 'app/vantor/gql/generated/operations';
import { SET_MINI_APP_ENDPOINT } from 'app/vantor/gql/src/miniApps/mutation/setMiniAppEndpoint';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Sets the path under which a mini app is served. */
export function useSetMiniAppEndpoint() {
  const [setMiniAppEndpoint, state] = useAction(
    SET_MINI_APP_ENDPOINT,
    (input: MiniAppEndpointInput) => ({
      variables: { input },
      context: setting(`miniApp:${input.miniAppId}`),
    }),
  );
  return { setMiniAppEndpoint, ...state };
}
