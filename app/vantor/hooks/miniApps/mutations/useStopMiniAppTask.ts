import type { MiniAppByIdInput } from 'app/vantor/gql/generated/operations';
import { STOP_MINI_APP_TASK } from 'app/vantor/gql/src/miniApps/mutation/stopMiniAppTask';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Stops all of a mini app's containers. */
export function useStopMiniAppTask() {
  const [stopMiniAppTask, state] = useAction(STOP_MINI_APP_TASK, (input: MiniAppByIdInput) => ({
    variables: { input },
  }));
  return { stopMiniAppTask, ...state };
}
