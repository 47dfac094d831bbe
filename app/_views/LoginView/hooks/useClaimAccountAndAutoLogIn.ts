import {
  type ClaimInput,
  useClaimAccount,
} from 'app/vantor/hooks/session/mutations/useClaimAccount';
import type { LoginResult } from './useLogin';
import { useLoginWithAuthTypeCheck } from './useLoginWithAuthTypeCheck';

/** Claims a prepared account, then signs in with it. */
export function useClaimAccountAndAutoLogIn() {
  const { claimAccount, loading, error } = useClaimAccount();
  const login = useLoginWithAuthTypeCheck();

  async function claimAccountAndAutoLogIn(input: ClaimInput): Promise<LoginResult> {
    const result = await claimAccount(input);
    if (!result.success) return result;
    return login.loginWithAuthTypeCheck({ username: input.username, password: input.password });
  }

  return {
    claimAccountAndAutoLogIn,
    loading: loading || login.loading,
    error: error ?? login.error,
  };
}
