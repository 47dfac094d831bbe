import { useIsMounted } from 'app/_helpers/hooks/useIsMounted';
import { useGetUsernameAuthType } from './useGetUsernameAuthType';
import { useLogin } from './useLogin';

interface WhoSignsIn {
  username?: string;
  /** Nothing while the form hides the field. */
  password?: string | null;
  singleButtonSignOn?: 1;
}

/** Signs somebody in, by whichever kind of sign-in the server knows them. */
export function useLoginWithAuthTypeCheck() {
  const lookup = useGetUsernameAuthType();
  const { login, loading, error, wait, response } = useLogin();
  const isMounted = useIsMounted();

  async function loginWithAuthTypeCheck(who: WhoSignsIn) {
    const { username = '', password = null, singleButtonSignOn } = who;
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
