import { START_SYNC } from 'app/vantor/gql/src/sync/mutations/startSync';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Runs a directory sync now. */
export function useStartSync({ syncSettingId }: { syncSettingId: number }) {
  const [startSync, state] = useAction(START_SYNC, () => ({ variables: { syncSettingId } }));
  return { startSync, ...state };
}
