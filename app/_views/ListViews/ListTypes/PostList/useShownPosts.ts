import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect, useMemo, useRef } from 'react';
import { withFormerPosts } from './withFormerPosts';

interface ListedPost {
  id: number;
  deleted: boolean;
}

/**
 * The posts to render, without deleted ones. The open post stays even after it drops out of the
 * list (e.g. once read, under the unread filter), so that the arrow keys can still move on from it.
 */
export function useShownPosts<Post extends ListedPost>(postList: readonly Post[]) {
  const openId = parseId(useRouteParams().postId ?? '');
  const former = useRef<readonly Post[]>([]);
  const all = useMemo(() => withFormerPosts(postList, former.current), [postList]);
  useEffect(() => {
    former.current = all;
  }, [all]);
  return useMemo(() => {
    const listed = new Set(postList);
    return all.filter((post) => !post.deleted && (listed.has(post) || post.id === openId));
  }, [postList, all, openId]);
}
