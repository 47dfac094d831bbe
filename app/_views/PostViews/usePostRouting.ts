import { useHistory } from 'app/_helpers/history';
import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useShowDetails, useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect } from 'react';
import { pathBeforePost } from './pathBeforePost';
import { useReturnToList } from './useReturnToList';

/** Reads the open post from the URL, and shows the details pane if there is one. */
export function usePostRouting() {
  const { postId: postIdText = '', roomId = '' } = useRouteParams();
  const { location, push } = useHistory();
  const { showDetailsOfUrl } = useSplitPaneActions();
  const postId = parseId(postIdText);
  const isValidPostId = !Number.isNaN(postId);
  // Only an invalid id needs it; otherwise every change of pane would re-render the screen.
  const showDetails = useShowDetails(Boolean(postIdText) && !isValidPostId);

  useEffect(() => {
    if (isValidPostId) showDetailsOfUrl();
  }, [isValidPostId, showDetailsOfUrl]);
  useReturnToList(isValidPostId);

  const previousPath = usePrevious(location.pathname + location.search);
  useEffect(() => {
    if (isValidPostId || showDetails || !postIdText) return;
    const path = pathBeforePost(location, postIdText);
    // Don't redirect again when the member navigates back to the invalid URL.
    if (path !== previousPath) void push(path);
  }, [isValidPostId, showDetails, postIdText, location, push, previousPath]);

  return {
    isValidPostId,
    isDraftList: new URLSearchParams(location.search).get('status') === 'draft',
    postId,
    roomId: parseId(roomId),
  };
}
