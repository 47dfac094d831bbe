import { setting } from 'app/vantor/client/queueLink';
import { DISABLE_USER } from 'app/vantor/gql/src/users/mutation/disableUser';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Disables a member, who can then no longer sign in. */
export function useDisableUser(variables: { userId: number }) {
  const [disableUser, state] = useAction(DISABLE_USER, () => ({
    variables,
    context: setting(`account:${variables.userId}`),
  }));
  return { disableUser, ...state };
}
