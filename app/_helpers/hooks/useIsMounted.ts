import { useCallback, useEffect, useRef } from 'react';

/** Returns a function for async code to check whether the component is still mounted. */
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
