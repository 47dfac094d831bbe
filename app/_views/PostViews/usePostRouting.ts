import { useHistory } from 'app/_helpers/history';
import { usePrevious } from 'app/_helpers/hooks/usePrevious';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { useSplitPaneContext } from 'app/navigation/SplitPane';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect } from 'react';
import { addressBeforePost } from './addressBeforePost';
import { preloadPost } from './OpenPost';
import { useReturnToList } from './useReturnToList';

/** What the address says about the post beside a list. A post that it names is shown at once. */
export function usePostRouting() {
  const { postId: postIdText = '', roomId = '' } = useRouteParams();
  const { location, push } = useHistory();
  const { showDetails, setShowDetails } = useSplitPaneContext();
  const postId = parseId(postIdText);
  const isValidPostId = !Number.isNaN(postId);

  useEffect(() => {
    // After the list's code, which brought this hook.
    void preloadPost();
  }, []);
  useEffect(() => {
    if (isValidPostId) setShowDetails(true, false);
  }, [isValidPostId, setShowDetails]);
  useReturnToList(isValidPostId);

  const lastAddress = usePrevious(location.pathname + location.search);
  useEffect(() => {
    if (isValidPostId || showDetails || !postIdText) return;
    const address = addressBeforePost(location, postIdText);
    // Whoever comes back to the broken address isn't sent on again.
    if (address !== lastAddress) void push(address);
  }, [isValidPostId, showDetails, postIdText, location, push, lastAddress]);

  return {
    isValidPostId,
    isDraftList: new URLSearchParams(location.search).get('status') === 'draft',
    postId,
    roomId: parseId(roomId),
  };
}
