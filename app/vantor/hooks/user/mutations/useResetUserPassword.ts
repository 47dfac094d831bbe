import { setting } from 'app/vantor/client/queueLink';
import type { ResetUserPasswordInput } from 'app/vantor/gql/generated/operations';
import { RESET_USER_PASSWORD } from 'app/vantor/gql/src/users/mutation/resetUserPassword';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Sets a member's password directly. */
export function useResetUserPassword() {
  const [resetUserPassword, state] = useAction(
    RESET_USER_PASSWORD,
    (input: ResetUserPasswordInput) => ({
      variables: { input },
      context: setting(`account:${input.userId}`),
    }),
  );
  return { resetUserPassword, ...state };
}
