/*
 * Sets flags and leaves the fetching to whoever reads them: one in the split pane, and one for the
 * drafts list if there is a register of post lists.
 */
import { history } from 'app/_helpers/history';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { useCallback } from 'react';

/** Returns a callback that refetches the lists that show drafts. */
export function useRefetchDrafts() {
  const { setShouldRefetchList } = useSplitPaneActions();
  const register = usePostListRefetchContext();
  return useCallback(() => {
    // Compares the whole query string, so '?status=draft&x=1' would not match.
    if (history.location.search === '?status=draft') setShouldRefetchList(true);
    register?.setShouldRefetchPostList([{ key: PostListType.drafts, shouldRefetch: true }]);
  }, [setShouldRefetchList, register]);
}
