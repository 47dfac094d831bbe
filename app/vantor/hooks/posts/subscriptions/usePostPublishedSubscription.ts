import { useSubscription } from '@apollo/client/react';
import { POST_PUBLISHED } from 'app/vantor/gql/src/posts/subscription/postPublished';
import { useAppSettings } from 'lib/ui';

/** Keeps a post as it is on the server: each change reaches every view of it through the cache. */
export function usePostPublishedSubscription({ postId }: { postId: number }) {
  const { quibp_id: appId } = useAppSettings();
  const { data, loading, error } = useSubscription(POST_PUBLISHED, {
    variables: { appId, postId },
    skip: !postId,
  });
  return { data, loading, error };
}
