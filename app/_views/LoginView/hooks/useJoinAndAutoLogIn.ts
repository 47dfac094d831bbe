import { type JoinInput, useJoin } from 'app/vantor/hooks/session/mutations/useJoin';
import type { LoginResult } from './useLogin';
import { useLoginWithAuthTypeCheck } from './useLoginWithAuthTypeCheck';

/** Creates an account, then signs in with it. */
export function useJoinAndAutoLogIn() {
  const { join, loading, error } = useJoin();
  const login = useLoginWithAuthTypeCheck();

  async function joinAndAutoLogIn(input: JoinInput): Promise<LoginResult> {
    const result = await join(input);
    if (!result.success) return result;
    return login.loginWithAuthTypeCheck({ username: input.email, password: input.password });
  }

  return { joinAndAutoLogIn, loading: loading || login.loading, error: error ?? login.error };
}
