import { useHistory } from 'app/_helpers/history';
import { useMemo } from 'react';

/**
 * Changes the query of the current address, each time as a step of its own in the history.
 * Changes made in one event add up: both actions work on one list until the address has followed.
 */
export function useUpdateSearchParams() {
  const { push, location } = useHistory();
  return useMemo(() => {
    const params = new URLSearchParams(location.search);
    const go = () => void push(`${location.pathname}?${params}`);
    return {
      /** An empty value or "0" removes the name. */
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
