import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useEffect, useMemo, useRef } from 'react';
import { keepOpenPost } from './keepOpenPost';

interface ListedPost {
  id: number;
  deleted: boolean;
}

/** What a list draws of its posts: not the deleted ones, but always the open one. */
export function useShownPosts<Post extends ListedPost>(postList: readonly Post[]) {
  const openId = parseId(useRouteParams().postId ?? '');
  const before = useRef<readonly Post[]>([]);
  const posts = useMemo(
    () => keepOpenPost(postList, before.current, openId).filter(({ deleted }) => !deleted),
    [postList, openId],
  );
  useEffect(() => {
    before.current = posts;
  }, [posts]);
  return posts;
}
