import { SEND_WELCOME_EMAIL } from 'app/vantor/gql/src/users/mutation/sendWelcomeEmail';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Sends a member the welcome mail. */
export function useSendWelcomeEmail(variables: { userId: number }) {
  const [sendWelcomeEmail, state] = useAction(SEND_WELCOME_EMAIL, () => ({ variables }));
  return { sendWelcomeEmail, ...state };
}
