import { useCallback, useState } from 'react';

/** Wraps `fetchMore`, and keeps its error until it is called again. */
export function useRetryablePage(fetchMore: () => Promise<unknown>) {
  /** The identity of `fetchMore` changes with the page, which clears the failure. */
  const [failure, setFailure] = useState<{ of: typeof fetchMore; error: Error }>();
  const pageError = failure?.of === fetchMore ? failure.error : undefined;

  const loadNextPage = useCallback(() => {
    setFailure(undefined);
    fetchMore().catch((error: Error) => setFailure({ of: fetchMore, error }));
  }, [fetchMore]);

  return { pageError, loadNextPage };
}
