import { getMainDomain, isGenericNativeApp } from 'app/_helpers/auth/utils';
import { history } from 'app/_helpers/history';
import { isNative } from 'lib/bridge';
import { useEffect } from 'react';
import { useLoginContext } from './LoginContext';
import { loginRoutes } from './loginRoutes';

/** Redirects any path that is not a sign-in form to the first sign-in screen. */
export function LoginRedirect() {
  const { formAlternativeVersion, token } = useLoginContext();
  const knowsServer = isGenericNativeApp() && Boolean(getMainDomain());
  const startsWithMenu = isNative() && !knowsServer && !formAlternativeVersion;
  const start = startsWithMenu ? loginRoutes.main : loginRoutes.login;

  useEffect(() => {
    // `LoginContextProvider` redirects password-reset links to their own form.
    if (!token) void history.replace(start);
  }, [start, token]);
  return null;
}
