import { useCallback, useState } from 'react';

/** Wraps `fetchMore`, and remembers that it failed until it is called again. */
export function useRetryablePage(fetchMore: () => Promise<unknown>) {
  /** The `fetchMore` that failed. Its identity changes with the page, which clears the failure. */
  const [failed, setFailed] = useState<() => Promise<unknown>>();
  const hasFailed = failed === fetchMore;

  const loadNextPage = useCallback(() => {
    setFailed(undefined);
    fetchMore().catch(() => setFailed(() => fetchMore));
  }, [fetchMore]);

  return { hasFailed, loadNextPage };
}
