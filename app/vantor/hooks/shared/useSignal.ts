import { useCallback, useEffect, useRef, useState } from 'react';

const DURATION = 2000;

/**
 * A flag that turns true on `raise` and resets two seconds after the last call, so that a burst of
 * events triggers only one refetch.
 */
export function useSignal() {
  const [isRaised, setRaised] = useState(false);
  const resetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resetTimer.current), []);
  const raise = useCallback(() => {
    setRaised(true);
    clearTimeout(resetTimer.current);
    resetTimer.current = setTimeout(() => setRaised(false), DURATION);
  }, []);
  return [isRaised, raise] as const;
}
