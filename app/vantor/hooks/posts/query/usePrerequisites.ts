import type { WatchQueryFetchPolicy } from '@apollo/client';
import { GET_PREREQUISITES } from 'app/vantor/gql/src/posts/query/getPrerequisites';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { ListedPost } from '../ListedPost';

const none: ListedPost[] = [];

/** The posts that are to be done before another one, page by page. */
export function usePrerequisites(
  { altPostId }: { altPostId: string },
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const query = useQuery(GET_PREREQUISITES, {
    variables: { input: { altPostId } },
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, {
    root: 'getPrerequisites',
    list: 'postList',
  });
  return { data: (data?.postList ?? none) as ListedPost[], loading, error, ...pager };
}
