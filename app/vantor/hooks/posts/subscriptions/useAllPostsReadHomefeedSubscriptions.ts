import { useSubscription } from '@apollo/client/react';
import { ALL_POSTS_READ_HOMEFEED } from 'app/vantor/gql/src/posts/subscription/allPostsReadHomefeed';
import { useLiveTarget } from 'app/vantor/hooks/shared/useLiveTarget';
import { useUpdateRefetchState } from './useUpdateRefetchState';

/** A signal that changes when the member marks the home feed as read, on this or another device. */
export function useAllPostsReadHomefeedSubscriptions() {
  const { data, loading, error } = useSubscription(ALL_POSTS_READ_HOMEFEED, {
    variables: { ...useLiveTarget(), action: 'read_all_posts' },
  });
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'allPostsReadHomefeed' });
  return { allPostsReadHomefeedRefetch: shouldRefetch, loading, error };
}
