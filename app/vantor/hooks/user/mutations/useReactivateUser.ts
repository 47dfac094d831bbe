import { setting } from 'app/vantor/client/queueLink';
import { REACTIVATE_USER } from 'app/vantor/gql/src/users/mutation/reactivateUser';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Lets a disabled member sign in again. */
export function useReactivateUser(variables: { userId: number }) {
  const [reactivateUser, state] = useAction(REACTIVATE_USER, () => ({
    variables,
    context: setting(`account:${variables.userId}`),
  }));
  return { reactivateUser, ...state };
}
