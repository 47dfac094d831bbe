import type { WatchQueryFetchPolicy } from '@apollo/client';
import { usePostViews } from './usePostViews';

/** How often a post was read. */
export function usePostViewsCount(post: { postId: number }, fetchPolicy?: WatchQueryFetchPolicy) {
  const { loading, error, data } = usePostViews(post, fetchPolicy);
  return { loading, error, data: data.total };
}
