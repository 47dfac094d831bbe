import { useClaimAccount } from 'app/vantor/hooks/session/mutations/useClaimAccount';
import { useSignInAfter } from './useSignInAfter';

/** Claims a prepared account, then signs in with it. */
export function useClaimAccountAndAutoLogIn() {
  const { claimAccount, loading } = useClaimAccount();
  const signIn = useSignInAfter(claimAccount, ({ username, password }) => ({ username, password }));
  return {
    claimAccountAndAutoLogIn: signIn.submit,
    loading: loading || signIn.loading,
    error: signIn.error,
  };
}
