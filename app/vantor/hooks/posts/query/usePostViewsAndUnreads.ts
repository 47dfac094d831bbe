import { useMemo } from 'react';
import { usePostUnreads } from './usePostUnreads';
import { usePostViews } from './usePostViews';

/** Who has read a post and who has not, as the menu of views shows them. */
export function usePostViewsAndUnreads({ id: postId }: { id: number }) {
  const viewed = usePostViews({ postId }, 'network-only');
  const unread = usePostUnreads({ postId }, 'cache-and-network');
  const data = useMemo(
    () => ({
      totalViews: viewed.data.total,
      views: viewed.data.views,
      totalUnreads: unread.data.total,
      unreads: unread.data.unreads,
    }),
    [viewed.data, unread.data],
  );
  return {
    loading: viewed.loading || unread.loading,
    readError: viewed.error ?? unread.error,
    data,
  };
}
