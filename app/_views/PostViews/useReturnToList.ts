import { history } from 'app/_helpers/history';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { useEffect, useRef } from 'react';

/**
 * On a phone, shows the list instead of an empty pane after going back from a post or when the post
 * disappears. After a forward navigation, the new screen decides which pane to show.
 */
export function useReturnToList(isPostShown: boolean) {
  const { setShowDetails } = useSplitPaneActions();
  const shownAt = useRef<number>(undefined);
  useEffect(() => {
    if (isPostShown) {
      shownAt.current = history.entryNumber;
    } else if (shownAt.current !== undefined) {
      if (history.entryNumber <= shownAt.current) setShowDetails(false);
      shownAt.current = undefined;
    }
  });
  // Back may come before the opened post has rendered, in which case the effect above never saw it.
  useEffect(
    () =>
      history.onPop(() => {
        if (shownAt.current === undefined) setShowDetails(false);
      }),
    [setShowDetails],
  );
}
