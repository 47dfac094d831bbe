import { GenericPostList } from 'app/_views/ListViews/GenericPostList';
import { SplitPane } from 'app/navigation/SplitPane/SplitPane';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { useLayoutEffect } from 'react';
import { OpenPost } from './OpenPost';
import { usePostRouting } from './usePostRouting';

interface PostViewsProps {
  type?: PostListType;
}

/** Bookmarks and the other lists that belong to no room, with the chosen post beside them. */
export function PostViews({ type }: PostViewsProps) {
  const { isValidPostId, isDraftList } = usePostRouting();
  const listType = type ?? (isDraftList ? PostListType.drafts : undefined);
  const { setShowDetails } = useSplitPaneActions();
  // On a phone, a link in another post leads here from its details pane.
  useLayoutEffect(() => {
    if (listType && !isValidPostId) setShowDetails(false);
  }, [listType, isValidPostId, setShowDetails]);
  return (
    <SplitPane
      listComponent={listType && <GenericPostList type={listType} />}
      detailsComponent={isValidPostId && !isDraftList && <OpenPost />}
    />
  );
}
