import { useCallback, useEffect, useRef, useState } from 'react';

const DURATION = 2000;

/**
 * A flag that an event raises and that falls two seconds after the last one, so that a burst of events
 * makes a screen reload once.
 */
export function useSignal() {
  const [isRaised, setRaised] = useState(false);
  const fall = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(fall.current), []);
  const raise = useCallback(() => {
    setRaised(true);
    clearTimeout(fall.current);
    fall.current = setTimeout(() => setRaised(false), DURATION);
  }, []);
  return [isRaised, raise] as const;
}
