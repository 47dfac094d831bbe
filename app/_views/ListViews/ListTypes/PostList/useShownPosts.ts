import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect, useMemo, useRef } from 'react';
import { withFormerPosts } from './withFormerPosts';

interface ListedPost {
  id: number;
  deleted: boolean;
}

/**
 * What a list draws of its posts: not the deleted ones, but always the open one. It may have been there for
 * being unread only, and without it there would be no next post to go on to.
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
