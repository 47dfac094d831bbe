import { ALL_POSTS_READ_HOMEFEED } from 'app/vantor/gql/src/posts/subscription/allPostsReadHomefeed';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';

/** A signal that changes when the member marks the home feed as read, on this or another device. */
export function useAllPostsReadHomefeedSubscriptions() {
  const { signal, loading, error } = useSignalSubscription(ALL_POSTS_READ_HOMEFEED, {
    variables: { ...useLiveTarget(), action: 'read_all_posts' },
    counts: (event) => event.allPostsReadHomefeed,
  });
  return { allPostsReadHomefeedRefetch: signal, loading, error };
}
