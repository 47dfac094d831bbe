import type { MiniAppByIdInput } from 'app/vantor/gql/generated/operations';
import { START_MINI_APP_TASK } from 'app/vantor/gql/src/miniApps/mutation/startMiniAppTask';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deploys as many of a mini app's containers as `taskCount` says. */
export function useStartMiniAppTask() {
  const [startMiniAppTask, state] = useAction(START_MINI_APP_TASK, (input: MiniAppByIdInput) => ({
    variables: { input },
  }));
  return { startMiniAppTask, ...state };
}
