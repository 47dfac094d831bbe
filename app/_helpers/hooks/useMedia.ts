import { useCallback, useMemo, useSyncExternalStore } from 'react';

/**
 * Returns the value at the index of the first matching media query, or the default.
 * Pass a stable `queries` array where you can: a new one resubscribes.
 */
export function useMedia<T>(queries: readonly string[], values: readonly T[], defaultValue: T): T {
  const lists = useMemo(() => queries.map((query) => window.matchMedia(query)), [queries]);
  const subscribe = useCallback(
    (notify: () => void) => {
      for (const list of lists) list.addEventListener('change', notify);
      return () => {
        for (const list of lists) list.removeEventListener('change', notify);
      };
    },
    [lists],
  );
  const first = useSyncExternalStore(subscribe, () => lists.findIndex(({ matches }) => matches));
  return values[first] ?? defaultValue;
}
