import { useCallback, useEffect, useRef } from 'react';

/** Tells a late answer whether the component that asked is still there. */
export function useIsMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
}
