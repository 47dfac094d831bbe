import { useJoin } from 'app/vantor/hooks/session/mutations/useJoin';
import { useSignInAfter } from './useSignInAfter';

/** Creates an account, then signs in with it. */
export function useJoinAndAutoLogIn() {
  const { join, loading } = useJoin();
  const signIn = useSignInAfter(join, ({ email, password }) => ({ username: email, password }));
  return {
    joinAndAutoLogIn: signIn.submit,
    loading: loading || signIn.loading,
    error: signIn.error,
  };
}
