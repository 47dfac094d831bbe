import { GenericPostList } from 'app/_views/ListViews/GenericPostList';
import { SplitPane } from 'app/navigation/SplitPane/SplitPane';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { OpenPost } from './OpenPost';
import { usePostRouting } from './usePostRouting';

interface PostViewsProps {
  type?: PostListType;
}

/** Bookmarks and the other lists that belong to no room, with the chosen post beside them. */
export function PostViews({ type }: PostViewsProps) {
  const { isValidPostId, isDraftList } = usePostRouting();
  const listType = type ?? (isDraftList ? PostListType.drafts : undefined);
  return (
    <SplitPane
      listComponent={listType && <GenericPostList type={listType} />}
      detailsComponent={isValidPostId && !isDraftList && <OpenPost />}
    />
  );
}
