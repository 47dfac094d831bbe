import type { WatchQueryFetchPolicy } from '@apollo/client';
import { GET_POST_VIEWS_COUNT } from 'app/vantor/gql/src/posts/query/getPostViewsCount';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** How often a post was read. */
export function usePostViewsCount(
  { postId }: { postId: number },
  fetchPolicy?: WatchQueryFetchPolicy,
) {
  const { loading, error, data } = useQuery(GET_POST_VIEWS_COUNT, {
    variables: { postId },
    fetchPolicy,
  });
  return { loading, error, data: data?.getPostViews.total ?? 0 };
}
