import { history, useHistory } from 'app/_helpers/history';
import { useMemo } from 'react';

/**
 * Updates the current URL's query. Changes made in one event accumulate in one new history entry,
 * so that Back undoes them together.
 */
export function useUpdateSearchParams() {
  const { push, replace, location } = useHistory();
  return useMemo(() => {
    const params = new URLSearchParams(location.search);
    let hasPushed = false;
    const go = (isLate = false) => {
      // The rendered location can lag behind, and its path would undo a navigation.
      void (hasPushed || isLate ? replace : push)(`${history.location.pathname}?${params}`);
      hasPushed = true;
      queueMicrotask(() => {
        hasPushed = false;
      });
    };
    return {
      /** An empty value or "0" removes the parameter. Back doesn't undo a change that is late. */
      update({ key, value, isLate }: { key: string; value?: string | null; isLate?: boolean }) {
        if (value && value !== '0') params.set(key, value);
        else params.delete(key);
        go(isLate);
      },
      clear(keepKeys: readonly string[] = []) {
        for (const name of [...params.keys()]) if (!keepKeys.includes(name)) params.delete(name);
        go();
      },
    };
  }, [push, replace, location]);
}
