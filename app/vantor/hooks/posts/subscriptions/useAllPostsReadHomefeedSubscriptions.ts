import { ALL_POSTS_READ_HOMEFEED } from 'app/vantor/gql/src/posts/subscription/allPostsReadHomefeed';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';

/** Raised for a moment when the member has marked the home feed read, here or on another device. */
export function useAllPostsReadHomefeedSubscriptions() {
  const { signal, loading, error } = useSignalSubscription(ALL_POSTS_READ_HOMEFEED, {
    variables: { ...useLiveTarget(), action: 'read_all_posts' },
    counts: ({ allPostsReadHomefeed }) => allPostsReadHomefeed?.userId,
  });
  return { allPostsReadHomefeedRefetch: signal, loading, error };
}
