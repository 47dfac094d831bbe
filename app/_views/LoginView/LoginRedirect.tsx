import { getMainDomain, isGenericNativeApp } from 'app/_helpers/auth/utils';
import { history } from 'app/_helpers/history';
import { isNative } from 'lib/bridge';
import { useEffect } from 'react';
import { useLoginContext } from './LoginContext';
import { loginRoutes } from './loginRoutes';

/** Sends an address without a sign-in form to the screen that signing in starts with. */
export function LoginRedirect() {
  const { formAlternativeVersion, token } = useLoginContext();
  const knowsServer = isGenericNativeApp() && Boolean(getMainDomain());
  const startsWithMenu = isNative() && !knowsServer && !formAlternativeVersion;
  const start = startsWithMenu ? loginRoutes.main : loginRoutes.login;

  useEffect(() => {
    // A password-reset link leads to its own form.
    if (!token) void history.replace(start);
  }, [start, token]);
  return null;
}
