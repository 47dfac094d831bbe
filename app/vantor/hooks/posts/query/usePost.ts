import { NetworkStatus, type WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import type { KnownPost } from '../KnownPost';
import { useCachedPost } from './useCachedPost';

/**
 * A post. While it is on its way, and when it does not come, this is what a list has told of it, or null.
 * Loading it anew does not count as `loading`.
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
  // The client's own flag also turns on for a refetch that begins as the post is first drawn.
  const loading =
    networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.setVariables;
  const post = loading || error ? undefined : data?.getPost;
  const cached = useCachedPost(post ? null : postId);
  const known: KnownPost | null = post ?? cached;
  return { loading, error, data: known, refetch };
}
