import { history } from 'app/_helpers/history';
import { useSplitPaneContext } from 'app/navigation/SplitPane';
import { useEffect, useRef } from 'react';

/**
 * On a phone, whoever goes back from a post, or loses it, is at the list again and not at an empty pane.
 * Whoever goes on to another address decides there what is shown.
 */
export function useReturnToList(isPostShown: boolean) {
  const { setShowDetails } = useSplitPaneContext();
  const shownAt = useRef<number>(undefined);
  useEffect(() => {
    if (isPostShown) {
      shownAt.current = history.entryNumber;
    } else if (shownAt.current !== undefined) {
      if (history.entryNumber <= shownAt.current) setShowDetails(false);
      shownAt.current = undefined;
    }
  });
}
