import type { WatchQueryFetchPolicy } from '@apollo/client';
import { GET_POST_LIST } from 'app/vantor/gql/src/posts/query/getPostList';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import type { ListedPost } from '../ListedPost';
import { useRegisteredPostList } from '../PostListRefetchContext/useRegisteredPostList';
import { type PostListRequest, postListKey, postListVariables } from './postListRequest';

/** The member's pending items of one kind, such as "3 tasks". */
export interface Highlight {
  label: string;
  value?: number | string | null;
  /** An in-app path. */
  href: string;
}

/** Any list of posts, page by page. */
export function usePostList(
  request: PostListRequest,
  fetchPolicy: WatchQueryFetchPolicy = 'cache-first',
) {
  const query = useQuery(GET_POST_LIST, {
    variables: postListVariables(request),
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error, networkStatus } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getPostList', list: 'postList' });
  useRegisteredPostList(postListKey(request), networkStatus);
  return {
    loading,
    error,
    postList: data?.postList as ListedPost[] | undefined,
    unreadCount: data?.unreadCount,
    homefeedHighlights: data?.homefeedHighlights as Record<string, Highlight> | null | undefined,
    ...pager,
  };
}
