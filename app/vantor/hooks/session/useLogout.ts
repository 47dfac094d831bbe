import { reload } from 'app/_helpers/auth/utils';
import { deregisterDevice } from 'app/native/deregisterDevice';
import { useRootContext } from 'app/Root/RootContext';
import { isNative } from 'lib/bridge';
import { useEffect, useRef, useState } from 'react';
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

  useEffect(() => {
    async function signOut() {
      setLoading(true);
      await deregisterDevice().catch(() => {});
      const result = await logout();
      setLoading(false);
      if (!result.success) setError(result.error);
      else if (result.logoutUrl) setLogoutUrl(result.logoutUrl);
      else setLoggedIn(false);
      if (isNative()) reload();
    }
    if (hasStarted.current || !isLoggedIn) return;
    hasStarted.current = true;
    void signOut();
  }, [isLoggedIn, setLoggedIn]);

  return { isLoggedIn, setLoggedIn, logoutUrl, setLogoutUrl, loading, error };
}
