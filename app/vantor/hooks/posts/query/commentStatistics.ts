import type { WatchQueryFetchPolicy } from '@apollo/client';
import type {
  GetCommentLikesQuery,
  GetCommentUnreadsQuery,
} from 'app/vantor/gql/generated/operations';
import { GET_COMMENT_LIKES } from 'app/vantor/gql/src/posts/query/getCommentLikes';
import { GET_COMMENT_UNREADS } from 'app/vantor/gql/src/posts/query/getCommentUnreads';
import { GET_COMMENT_VIEWS } from 'app/vantor/gql/src/posts/query/getCommentViews';
import { GET_POST_VIEWS } from 'app/vantor/gql/src/posts/query/getPostViews';
import { GET_POST_VIEWS_COUNT } from 'app/vantor/gql/src/posts/query/getPostViewsCount';
import { useSharedQuery } from 'app/vantor/hooks/shared/useSharedQuery';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { useViewsAndUnreads } from './useViewsAndUnreads';

const NO_LIKES: GetCommentLikesQuery['getCommentLikes'] = [];
const NO_UNREADS: GetCommentUnreadsQuery['getCommentUnreads'] = { total: 0, unreads: [] };

/** Above this many views of a post, its comments' views are not estimated from them. */
const MAX_COUNTED_VIEWS = 100;

/** The members who like a comment; empty until loaded. */
export function useCommentLikes({ id: commentId }: { id: number }) {
  const { loading, error, data } = useQuery(GET_COMMENT_LIKES, {
    variables: { commentId },
    fetchPolicy: 'cache-and-network',
  });
  return { loading, error, data: data?.getCommentLikes ?? NO_LIKES };
}

function useCommentUnreads(variables: { commentId: number }, fetchPolicy: WatchQueryFetchPolicy) {
  const { loading, error, data } = useQuery(GET_COMMENT_UNREADS, { variables, fetchPolicy });
  return { loading, error, data: data?.getCommentUnreads ?? NO_UNREADS };
}

function useCommentViews(variables: { commentId: number }, fetchPolicy: WatchQueryFetchPolicy) {
  const { loading, error, data } = useQuery(GET_COMMENT_VIEWS, { variables, fetchPolicy });
  return { loading, error, data: data?.getCommentViews };
}

/** Who has read a comment and who has not, as the menu of views shows them. */
export function useCommentViewsAndUnreads({ id: commentId }: { id: number }) {
  const viewed = useCommentViews({ commentId }, 'cache-and-network');
  const unread = useCommentUnreads({ commentId }, 'cache-and-network');
  return useViewsAndUnreads(viewed, unread);
}

interface CountedComment {
  commentId: number;
  postId: number;
  createdTimestamp: number;
}

/** A comment's view count without a request of its own: cached, or counted from the post's views. */
export function useCommentViewsCount({ commentId, postId, createdTimestamp }: CountedComment) {
  const variables = { postId };
  const count = useSharedQuery(GET_POST_VIEWS_COUNT, { variables });
  const total = count.data?.getPostViews.total ?? 0;
  const post = useSharedQuery(GET_POST_VIEWS, {
    variables,
    fetchPolicy: 'cache-and-network',
    skip: total === 0 || total > MAX_COUNTED_VIEWS,
  });
  const { data: cached } = useCommentViews({ commentId }, 'cache-only');
  const views = post.data?.getPostViews.views ?? [];
  const counted =
    total > MAX_COUNTED_VIEWS
      ? ('' as const)
      : views.filter(({ timestamp }) => timestamp > createdTimestamp).length;
  return {
    loading: count.loading || post.loading,
    error: count.error ?? post.error,
    data: cached?.total ?? counted,
  };
}
