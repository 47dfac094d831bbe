import { SEND_EMAIL_VERIFY_EMAIL } from 'app/vantor/gql/src/users/mutation/sendEmailVerifyEmail';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Mails the verification link of an address again. */
export function useSendEmailVerifyEmail({ userId }: { userId: number }) {
  const [sendEmailVerifyEmail, state] = useAction(SEND_EMAIL_VERIFY_EMAIL, (email: string) => ({
    variables: { input: { userId, email } },
  }));
  return { sendEmailVerifyEmail, ...state };
}
