import { useApolloClient } from '@apollo/client/react';
import { setting } from 'app/vantor/client/queueLink';
import { TURN_ON_APP_SYNC } from 'app/vantor/gql/src/settings/mutation/turnOnAppSync';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { reportingFailure } from 'app/vantor/hooks/shared/mutationFailures';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';

/**
 * Moves the organisation to the managed back end, if that answers. Clients switch when they reload
 * settings.
 */
export function useTurnOnAppSync() {
  const client = useApolloClient();
  const [turnOn, state] = useAction(TURN_ON_APP_SYNC, () => ({
    variables: {},
    context: { ...setting('back end'), ignoresAnswer: true },
  }));
  const turnOnAppSync = useCallback(async () => {
    const trial = client.query({
      query: GET_USER,
      fetchPolicy: 'no-cache',
      context: { isManaged: true },
    });
    await reportingFailure(trial, { mutation: TURN_ON_APP_SYNC, isOptimistic: false });
    return turnOn();
  }, [client, turnOn]);
  return { turnOnAppSync, ...state };
}
