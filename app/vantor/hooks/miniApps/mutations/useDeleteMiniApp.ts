import { deletion } from 'app/vantor/client/deletionLink';
import type { MiniAppByIdInput } from 'app/vantor/gql/generated/operations';
import { DELETE_MINI_APP } from 'app/vantor/gql/src/miniApps/mutation/deleteMiniApp';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Deletes a mini app. The caller refetches the list. */
export function useDeleteMiniApp() {
  const [deleteMiniApp, state] = useAction(DELETE_MINI_APP, (input: MiniAppByIdInput) => ({
    variables: { input },
    context: { ...deletion(true), ignoresAnswer: true },
  }));
  return { deleteMiniApp, ...state };
}
