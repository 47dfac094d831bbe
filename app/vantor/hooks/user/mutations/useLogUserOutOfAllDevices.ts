import { setting } from 'app/vantor/client/queueLink';
import { LOG_USER_OUT_OF_ALL_DEVICES } from 'app/vantor/gql/src/users/mutation/logUserOutOfAllDevices';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Ends all of a member's sessions. */
export function useLogUserOutOfAllDevices(variables: { userId: number }) {
  const [logUserOutOfAllDevices, state] = useAction(LOG_USER_OUT_OF_ALL_DEVICES, () => ({
    variables,
    context: setting(`account:${variables.userId}`),
  }));
  return { logUserOutOfAllDevices, ...state };
}
