import { PostDialogContext } from 'app/_components/Post/PostDialogContext';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { use } from 'react';

/** Returns a function that refetches the list beside the post and marks the given lists stale. */
export function useRefetchLists() {
  const isInDialog = use(PostDialogContext) !== null;
  const { setShouldRefetchList } = useSplitPaneActions();
  const lists = usePostListRefetchContext();
  return (...keys: string[]) => {
    if (!isInDialog) setShouldRefetchList(true);
    lists?.setShouldRefetchPostList(keys.map((key) => ({ key, shouldRefetch: true })));
  };
}
