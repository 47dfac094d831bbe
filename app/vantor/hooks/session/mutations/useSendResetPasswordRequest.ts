import { getWirecall } from 'app/_helpers/wirecall';
import { useTranslate } from 'app/_translate';
import { refused, useRestAction, useSupportMessage } from '../useRestAction';

/** Asks the server to mail a link for choosing a new password. */
export function useSendResetPasswordRequest() {
  const notLocal = useTranslate({ id: 'login_error_remote_password_reset' });
  const [sendResetPasswordRequest, state] = useRestAction(
    async ({ username }: { username: string }) => {
      const { exists } = await getWirecall().get<{ exists?: string }>('/login.json', {
        params: { reset_request: username },
      });
      return exists === 'local' ? { success: true } : refused(notLocal);
    },
    useSupportMessage('failed_requesting_reset'),
  );
  return { sendResetPasswordRequest, ...state };
}
