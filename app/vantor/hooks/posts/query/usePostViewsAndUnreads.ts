import { usePostUnreads } from './usePostUnreads';
import { usePostViews } from './usePostViews';
import { useViewsAndUnreads } from './useViewsAndUnreads';

/** Who has read a post and who has not, as the menu of views shows them. */
export function usePostViewsAndUnreads({ id: postId }: { id: number }) {
  const viewed = usePostViews({ postId }, 'network-only');
  const unread = usePostUnreads({ postId }, 'cache-and-network');
  return useViewsAndUnreads(viewed, unread);
}
