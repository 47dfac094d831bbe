import { history, useHistory } from 'app/_helpers/history';
import { useMemo } from 'react';

/**
 * Updates the current URL's query, pushing a history entry each time. Changes made in one event
 * accumulate, because both functions share one `URLSearchParams` until the location changes.
 */
export function useUpdateSearchParams() {
  const { push, location } = useHistory();
  return useMemo(() => {
    const params = new URLSearchParams(location.search);
    // The rendered location can lag behind, and its path would undo a navigation.
    const go = () => void push(`${history.location.pathname}?${params}`);
    return {
      /** An empty value or "0" removes the parameter. */
      update({ key, value }: { key: string; value?: string | null }) {
        if (value && value !== '0') params.set(key, value);
        else params.delete(key);
        go();
      },
      clear(keepKeys: readonly string[] = []) {
        for (const name of [...params.keys()]) if (!keepKeys.includes(name)) params.delete(name);
        go();
      },
    };
  }, [push, location]);
}
