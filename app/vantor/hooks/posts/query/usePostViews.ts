import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { GetPostViewsQuery } from 'app/vantor/gql/generated/operations';
import { GET_POST_VIEWS } from 'app/vantor/gql/src/posts/query/getPostViews';
import { useQuery } from 'app/vantor/polyfill/useQuery';

const none: GetPostViewsQuery['getPostViews'] = { total: 0, views: [] };

/** Who has read a post, and when. */
export function usePostViews(
  { postId }: { postId: number },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const { loading, error, data } = useQuery(GET_POST_VIEWS, { variables: { postId }, fetchPolicy });
  return { loading, error, data: data?.getPostViews ?? none };
}
