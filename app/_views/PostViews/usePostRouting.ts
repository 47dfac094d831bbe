import { history, useHistory } from 'app/_helpers/history';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { readPaneUrl } from 'app/navigation/SplitPane/readPaneUrl';
import { useShowDetails, useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect, useRef } from 'react';
import { createPath } from 'react-router-dom';
import { pathBeforePost } from './pathBeforePost';

/**
 * On a phone, shows the list instead of an empty pane after going back from a post or when the post
 * disappears. After a forward navigation, the new screen decides which pane to show.
 */
function useReturnToList(isPostShown: boolean) {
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
  // Back may lead to another screen's list, or come before the opened post has rendered. The effect
  // above sees neither.
  useEffect(
    () =>
      history.onPop(() => {
        if (!readPaneUrl(createPath(history.location)).listUrl) setShowDetails(false);
      }),
    [setShowDetails],
  );
}

/** Reads the open post from the URL, and shows the details pane if there is one. */
export function usePostRouting() {
  const { postId: postIdText = '', roomId = '' } = useRouteParams();
  const { location, replace } = useHistory();
  const { showDetailsOfUrl } = useSplitPaneActions();
  const postId = parseId(postIdText);
  const isValidPostId = !Number.isNaN(postId);
  // Only an invalid id needs it; otherwise every change of pane would re-render the screen.
  const showDetails = useShowDetails(Boolean(postIdText) && !isValidPostId);

  useEffect(() => {
    if (isValidPostId) showDetailsOfUrl();
  }, [isValidPostId, showDetailsOfUrl]);
  useReturnToList(isValidPostId);

  useEffect(() => {
    if (isValidPostId || showDetails || !postIdText) return;
    void replace(pathBeforePost(location, postIdText));
  }, [isValidPostId, showDetails, postIdText, location, replace]);

  return {
    isValidPostId,
    isDraftList: new URLSearchParams(location.search).get('status') === 'draft',
    postId,
    roomId: parseId(roomId),
  };
}
