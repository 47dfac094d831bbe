import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { useGetUsernameAuthType } from './useGetUsernameAuthType';
import { useLogin } from './useLogin';

interface LoginInput {
  username?: string;
  /** Null while the form hides the field. */
  password?: string | null;
  singleButtonSignOn?: 1;
}

/** Looks up the user's authentication method, then signs in with it. */
export function useLoginWithAuthTypeCheck() {
  const lookup = useGetUsernameAuthType();
  const { login, loading, error, wait, response } = useLogin();
  const isMounted = useIsMounted();

  async function loginWithAuthTypeCheck(input: LoginInput) {
    const { username = '', password = null, singleButtonSignOn } = input;
    const authServer = await lookup.getUsernameAuthType({ username, singleButtonSignOn });
    if (!isMounted()) return { success: false };
    const credentials = singleButtonSignOn ? { singleButtonSignOn } : { username, password };
    return login({ credentials, authServer });
  }

  return {
    loginWithAuthTypeCheck,
    loading: lookup.loading || loading,
    error: lookup.error ?? error,
    wait,
    response,
  };
}
