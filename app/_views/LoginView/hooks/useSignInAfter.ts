import { useSnackbar } from 'app/_components/ToastNotifications/useSnackbar';
import { isEqual } from 'app/_helpers/isEqual';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { RestResult } from 'app/vantor/hooks/session/useRestAction';
import { useRef, useState } from 'react';
import type { LoginResult } from './useLogin';
import { useLoginWithAuthTypeCheck } from './useLoginWithAuthTypeCheck';

interface Account {
  username: string;
  password: string;
}

/**
 * Sends a request that sets a password, then signs in with it. Without an answer to the request, the
 * sign-in tells whether it has arrived: at once, or else before the next press sends anything.
 */
export function useSignInAfter<Input>(
  send: (input: Input) => Promise<RestResult>,
  accountOf: (input: Input) => Account,
) {
  const { translate } = useTranslation();
  const { enqueueSnackbar } = useSnackbar();
  const { loginWithAuthTypeCheck: signIn, loading, response } = useLoginWithAuthTypeCheck();
  const [error, setError] = useState<Error>();
  /** What was sent without an answer. */
  const unsettled = useRef<Account>(undefined);

  /** Resolves to nothing if the request never arrived. */
  async function settle(sent: Account): Promise<LoginResult | undefined> {
    const result = await signIn(sent);
    if (result.isUnanswered) {
      return { ...result, error: new Error(translate('check_your_connection')) };
    }
    unsettled.current = undefined;
    return result.error ? undefined : result;
  }

  async function sendAndSignIn(input: Input): Promise<LoginResult> {
    const account = accountOf(input);
    const first = unsettled.current;
    const earlier = first && (await settle(first));
    if (earlier?.success && !isEqual(first, account)) {
      enqueueSnackbar(translate('first_password_counts', { username: first?.username }));
    }
    if (earlier) return earlier;
    const sent = await send(input);
    if (sent.success) return signIn(account);
    if (!sent.isUnanswered) return sent;
    unsettled.current = account;
    const notArrived = new Error(translate('request_not_arrived'));
    return (await settle(account)) ?? { ...sent, error: notArrived };
  }

  async function submit(input: Input) {
    setError(undefined);
    const result = await sendAndSignIn(input);
    setError(result.error);
    return result;
  }
  return { submit, loading, error, response };
}
