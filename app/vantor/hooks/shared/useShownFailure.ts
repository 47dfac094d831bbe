import { markShown } from 'app/vantor/client/failedQueries';
import { useEffect } from 'react';

/**
 * Call this wherever a query's failure shows in place, with its `error`, while the message is on
 * screen. `MissingDataNotice` reports all others. `LoadFailure` and `RetryButton` do it already.
 */
export function useShownFailure(error: unknown) {
  useEffect(() => markShown(error), [error]);
}
