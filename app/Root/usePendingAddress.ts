import { useAppSettings } from 'lib/ui';
import { useEffect, useState } from 'react';
import { takePendingAddress } from './pendingAddress';

/** Goes on to where the server's own pages want the member; empty when there is no such place. */
export function usePendingAddress() {
  const { trusted_plugin_servers } = useAppSettings();
  const [pendingAddress, setPendingAddress] = useState('');
  // biome-ignore lint/correctness/useExhaustiveDependencies: an address is left before the client starts, never later
  useEffect(() => {
    const address = takePendingAddress(trusted_plugin_servers);
    if (!address) return;
    setPendingAddress(address);
    window.location.assign(address);
  }, []);
  return pendingAddress;
}
