import { useEffect, useState } from 'react';

/** True while something is open and for as long as its way out takes. */
export function useLingering(open: boolean, duration: number) {
  const [lingers, setLingers] = useState(open);
  useEffect(() => {
    if (open) {
      setLingers(true);
      return;
    }
    const timer = setTimeout(() => setLingers(false), duration);
    return () => clearTimeout(timer);
  }, [open, duration]);
  return open || lingers;
}
