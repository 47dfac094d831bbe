import { useEffect, useState } from 'react';
import { takePendingAddress } from './pendingAddress';

/** Goes on to where the server's own pages want the member; empty when there is no such place. */
export function usePendingAddress() {
  const [pendingAddress, setPendingAddress] = useState('');
  useEffect(() => {
    const address = takePendingAddress();
    if (!address) return;
    setPendingAddress(address);
    window.location.assign(address);
  }, []);
  return pendingAddress;
}
