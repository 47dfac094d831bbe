import { deregisterDevice } from 'app/_helpers/auth/deregisterDevice';
import { useRootContext } from 'app/_helpers/auth/RootContext';
import { reload } from 'app/_helpers/auth/utils';
import { isNative } from 'lib/bridge';
import { useCallback, useEffect, useRef, useState } from 'react';
import { logout } from './logout';

/**
 * Signs the member out once, on mount. If the server returns a `logoutUrl`, it is up to the caller
 * to call `setLoggedIn(false)`.
 */
export function useLogout() {
  const { isLoggedIn, setLoggedIn } = useRootContext();
  const [logoutUrl, setLogoutUrl] = useState<string>();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<Error>();
  const hasStarted = useRef(false);

  const signOut = useCallback(async () => {
    setLoading(true);
    setError(undefined);
    await deregisterDevice();
    const result = await logout();
    setLoading(false);
    // No reload after a failure, or the phone app would hide the error.
    if (!result.success) return setError(result.error);
    if (result.logoutUrl) setLogoutUrl(result.logoutUrl);
    else setLoggedIn(false);
    if (isNative()) reload();
  }, [setLoggedIn]);

  useEffect(() => {
    if (hasStarted.current || !isLoggedIn) return;
    hasStarted.current = true;
    void signOut();
  }, [isLoggedIn, signOut]);

  return { isLoggedIn, setLoggedIn, logoutUrl, setLogoutUrl, loading, error, retry: signOut };
}
