import { SEND_PASSWORD_RESET_EMAIL } from 'app/vantor/gql/src/users/mutation/sendPasswordResetEmail';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Mails a member a link to choose a new password. */
export function useSendPasswordResetEmail(variables: { userId: number }) {
  const [sendPasswordResetEmail, state] = useAction(SEND_PASSWORD_RESET_EMAIL, () => ({
    variables,
  }));
  return { sendPasswordResetEmail, ...state };
}
