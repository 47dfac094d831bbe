import { LongList, type LongListHandle } from 'app/_components/LongList/LongList';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import type { PhraseId } from 'app/_translate';
import { PostItem } from 'app/_views/ListViews/ListItems/Post/PostItem';
import { usePreloadPost } from 'app/_views/PostViews/OpenPost';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import type { ListedPost } from 'app/vantor/hooks/posts/ListedPost';
import { useCachedRow } from 'app/vantor/hooks/posts/query/useCachedPost';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect, useMemo, useRef } from 'react';
import { useKeyPressNavigation } from '../useKeyPressNavigation';
import { withFormerPosts } from './withFormerPosts';

/**
 * The posts to render, without deleted ones. The open post stays even after it drops out of the
 * list (e.g. once read, under the unread filter), so that the arrow keys can still move on from it.
 */
function useShownPosts(postList: readonly ListedPost[]) {
  const openId = parseId(useRouteParams().postId ?? '');
  const open = useCachedRow(openId);
  const former = useRef<readonly ListedPost[]>([]);
  const all = useMemo(() => withFormerPosts(postList, former.current), [postList]);
  useEffect(() => {
    former.current = all;
  }, [all]);
  return useMemo(() => {
    const listed = new Set(postList);
    return all
      .filter((post) => listed.has(post) || post.id === openId)
      .map((post) => (listed.has(post) ? post : { ...post, ...open }))
      .filter((post) => !post.deleted);
  }, [postList, all, openId, open]);
}

/** Estimated height in pixels of a row without a footer. */
const USUAL_HEIGHT = 108;

interface PostsProps {
  postList: readonly ListedPost[];
  emptyId?: PhraseId;
  /** The pager's; missing while all posts are current. */
  refreshRows: ((rowsOnScreen: readonly ListedPost[]) => void) | undefined;
}

/** The rows of a list; the Up and Down keys go from one open post to the next. */
export function Posts({ postList, emptyId, refreshRows }: PostsProps) {
  const posts = useShownPosts(postList);
  const rows = useRef<LongListHandle>(null);
  const list = useRef<HTMLDivElement>(null);
  useKeyPressNavigation({ list, postList: posts, onMove: (id) => rows.current?.reveal(id) });
  usePreloadPost();
  if (!posts.length) return <NoItemsInList labelId={emptyId} />;
  return (
    <div ref={list}>
      <LongList
        ref={rows}
        items={posts}
        estimatedHeight={USUAL_HEIGHT}
        wholeUpTo={0}
        refreshRows={refreshRows}
        renderItem={(post) => <PostItem {...post} />}
      />
    </div>
  );
}
