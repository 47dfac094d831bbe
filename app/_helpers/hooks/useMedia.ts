import { useCallback, useMemo, useSyncExternalStore } from 'react';

/**
 * The value that stands beside the first media query the window matches, or the default.
 * Pass the same `queries` list at each render where you can: another one subscribes again.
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
