import { getWirecall } from 'app/_helpers/wirecall';
import { useTranslate } from 'app/_translate';
import { refused, useRestAction, useSupportMessage } from '../useRestAction';

export interface ResetInput {
  username: string;
  password: string;
  /** From the mailed link. */
  token: string;
}

interface ResetResponse {
  token_mismatch?: unknown;
  errors?: unknown;
}

/** Sets a new password with a mailed token. */
export function useResetPassword() {
  const expired = useTranslate({ id: 'expired_token' });
  const notAccepted = useTranslate({ id: 'pass_error_reset' });
  const [resetPassword, state] = useRestAction(
    async ({ username, password, token }: ResetInput) => {
      const body = { username, password, pw_token: token };
      const response = await getWirecall().put<ResetResponse>('/login.json', body);
      if (response.token_mismatch) return refused(expired);
      return response.errors ? refused(notAccepted) : { success: true };
    },
    useSupportMessage('failed_resetting'),
  );
  return { resetPassword, ...state };
}
