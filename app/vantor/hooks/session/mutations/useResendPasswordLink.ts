import { getWirecall } from 'app/_helpers/wirecall';
import { useTranslate } from 'app/_translate';
import { useRestAction } from '../useRestAction';

/** Asks for a new password link in place of one that no longer works. */
export function useResendPasswordLink() {
  const [resendPasswordLink, state] = useRestAction(
    async ({ username }: { username: string }) => {
      const params = { email: username, send_pw_reset_email: 1 };
      await getWirecall().get('/login.json', { params });
      return { success: true };
    },
    useTranslate({ id: 'expired_token_email_error' }),
  );
  return { resendPasswordLink, ...state };
}
