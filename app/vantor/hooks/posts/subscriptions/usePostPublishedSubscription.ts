import { useSubscription } from '@apollo/client/react';
import { POST_PUBLISHED } from 'app/vantor/gql/src/posts/subscription/postPublished';
import { useAppSettings } from 'lib/ui';

/** Keeps the cached post in sync with the server, which updates every view of it. */
export function usePostPublishedSubscription({ postId }: { postId: number }) {
  const { quibp_id: appId } = useAppSettings();
  const { data, loading, error } = useSubscription(POST_PUBLISHED, {
    variables: { appId, postId },
    skip: !postId,
  });
  return { data, loading, error };
}
