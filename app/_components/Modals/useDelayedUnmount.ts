import { useEffect, useState } from 'react';

/** True while `open` and for `duration` ms afterwards, so that an exit animation can finish. */
export function useDelayedUnmount(open: boolean, duration: number) {
  const [isMounted, setIsMounted] = useState(open);
  useEffect(() => {
    if (open) {
      setIsMounted(true);
      return;
    }
    const timer = setTimeout(() => setIsMounted(false), duration);
    return () => clearTimeout(timer);
  }, [open, duration]);
  return open || isMounted;
}
