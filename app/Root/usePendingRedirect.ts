import { useEffect, useState } from 'react';
import { takePendingRedirect } from './pendingRedirect';

/** Follows a redirect left by a server-rendered page. Returns its URL, or '' if there is none. */
export function usePendingRedirect() {
  const [pendingRedirect, setPendingRedirect] = useState('');
  useEffect(() => {
    const url = takePendingRedirect();
    if (!url) return;
    setPendingRedirect(url);
    window.location.assign(url);
  }, []);
  return pendingRedirect;
}
