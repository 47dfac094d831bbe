import { POST_PUBLISHED_IN_HOMEFEED } from 'app/vantor/gql/src/posts/subscription/postPublishedInHomefeed';
import { useSignalSubscription } from 'app/vantor/hooks/shared/useSignalSubscription';
import { useAppSettings } from 'lib/ui';

/** A signal that changes when a post is published in the home feed. */
export function usePostPublishedInHomefeedSubscription({ skip }: { skip?: boolean } = {}) {
  const { quibp_id: appId } = useAppSettings();
  const { signal } = useSignalSubscription(POST_PUBLISHED_IN_HOMEFEED, {
    variables: { appId },
    counts: (event) => event.postPublishedInHomefeed,
    skip,
  });
  return { homefeedHasNewPost: signal };
}
