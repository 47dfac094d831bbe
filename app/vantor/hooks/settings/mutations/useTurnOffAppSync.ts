import { setting } from 'app/vantor/client/queueLink';
import { TURN_OFF_APP_SYNC } from 'app/vantor/gql/src/settings/mutation/turnOffAppSync';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Moves the organisation back to its own server. Clients switch when they reload settings. */
export function useTurnOffAppSync() {
  const [turnOffAppSync, state] = useAction(TURN_OFF_APP_SYNC, () => ({
    variables: {},
    // The managed one may be out of reach.
    context: { ...setting('back end'), isManaged: false, ignoresAnswer: true },
  }));
  return { turnOffAppSync, ...state };
}
