import { TURN_ON_APP_SYNC } from 'app/vantor/gql/src/settings/mutation/turnOnAppSync';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Moves the organisation to the managed back end. Clients switch when they reload settings. */
export function useTurnOnAppSync() {
  const [turnOnAppSync, state] = useAction(TURN_ON_APP_SYNC, () => ({ variables: {} }));
  return { turnOnAppSync, ...state };
}
