import { LongList, type LongListHandle } from 'app/_components/LongList/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { PostItem } from 'app/_views/ListViews/ListItems/Post/PostItem';
import { usePreloadPost } from 'app/_views/PostViews/OpenPost';
import type { ListedPost } from 'app/vantor/hooks/posts/ListedPost';
import { useRef } from 'react';
import { useKeyPressNavigation } from '../useKeyPressNavigation';
import { useShownPosts } from './useShownPosts';

/** Estimated height in pixels of a row without a footer. */
const USUAL_HEIGHT = 108;

interface PostsProps {
  postList: readonly ListedPost[];
  isFiltered?: boolean;
}

/** The rows of a list; the Up and Down keys go from one open post to the next. */
export function Posts({ postList, isFiltered }: PostsProps) {
  const posts = useShownPosts(postList);
  const rows = useRef<LongListHandle>(null);
  useKeyPressNavigation({ postList: posts, onMove: (id) => rows.current?.reveal(id) });
  usePreloadPost();
  if (!posts.length) return <NoItemsInList isFiltered={isFiltered} />;
  return (
    <LongList
      ref={rows}
      items={posts}
      estimatedHeight={USUAL_HEIGHT}
      renderItem={(post) => <PostItem {...post} />}
    />
  );
}
