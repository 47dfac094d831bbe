import { history } from 'app/_helpers/history';
import { useSplitPaneContext } from 'app/navigation/SplitPane';
import { useCallback } from 'react';

/** Lets the lists that show drafts load again. */
export function useRefetchDrafts() {
  const { setShouldRefetchList } = useSplitPaneContext();
  return useCallback(() => {
    if (history.location.search === '?status=draft') setShouldRefetchList(true);
  }, [setShouldRefetchList]);
}
