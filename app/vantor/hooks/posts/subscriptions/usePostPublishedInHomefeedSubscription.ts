import { useSubscription } from '@apollo/client/react';
import { POST_PUBLISHED_IN_HOMEFEED } from 'app/vantor/gql/src/posts/subscription/postPublishedInHomefeed';
import { useAppSettings } from 'lib/ui';
import { useUpdateRefetchState } from './useUpdateRefetchState';

/** A signal that changes when a post is published in the home feed. */
export function usePostPublishedInHomefeedSubscription() {
  const { quibp_id: appId } = useAppSettings();
  const { data } = useSubscription(POST_PUBLISHED_IN_HOMEFEED, {
    variables: { appId },
  });
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'postPublishedInHomefeed' });
  return { homefeedHasNewPost: shouldRefetch };
}
