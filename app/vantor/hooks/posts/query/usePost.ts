import { NetworkStatus, type WatchQueryFetchPolicy } from '@apollo/client';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { KnownPost } from '../KnownPost';
import { useCachedPost } from './useCachedPost';

/**
 * Fetches a post. While loading or after an error, `data` is the cached post (possibly just its
 * list fields) or null. A refetch does not set `loading`.
 */
export function usePost(
  { postId }: { postId: number },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const { networkStatus, error, data, refetch } = useQuery(GET_POST, {
    variables: { postId },
    fetchPolicy,
    skip: !postId,
  });
  // Apollo's own `loading` is also true for a refetch that starts during the first render.
  const loading = networkStatus === NetworkStatus.loading;
  const post = loading || error ? undefined : data?.getPost;
  const cached = useCachedPost(post ? null : postId);
  const known: KnownPost | null = post ?? cached;
  return { loading, error, data: known, refetch };
}
