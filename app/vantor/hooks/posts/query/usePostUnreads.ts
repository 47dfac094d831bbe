import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { GetPostUnreadsQuery } from 'app/vantor/gql/generated/operations';
import { GET_POST_UNREADS } from 'app/vantor/gql/src/posts/query/getPostUnreads';
import { useQuery } from 'app/vantor/polyfill/useQuery';

const none: GetPostUnreadsQuery['getPostUnreads'] = { total: 0, unreads: [] };

/** Who has not read a post yet. */
export function usePostUnreads(
  { postId }: { postId: number },
  fetchPolicy?: WatchQueryFetchPolicy,
) {
  const { loading, error, data } = useQuery(GET_POST_UNREADS, {
    variables: { postId },
    fetchPolicy,
  });
  return { loading, error, data: data?.getPostUnreads ?? none };
}
