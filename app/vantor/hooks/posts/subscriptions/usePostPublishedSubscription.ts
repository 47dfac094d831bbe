import { useSubscription } from '@apollo/client/react';
import { unfinishedMutations } from 'app/vantor/client/afterMutationsLink';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { POST_PUBLISHED } from 'app/vantor/gql/src/posts/subscription/postPublished';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useAppSettings } from 'lib/ui';
import { useEffect } from 'react';

/** Keeps the cached post in sync with the server, which updates every view of it. */
export function usePostPublishedSubscription({ postId }: { postId: number }) {
  const { quibp_id: appId } = useAppSettings();
  const { data, loading, error } = useSubscription(POST_PUBLISHED, {
    variables: { appId, postId },
    skip: !postId,
  });
  const fetchPost = useFetchLatest(GET_POST, { afterMutations: true });
  const editedAt = data?.postPublished.editedTimestamp;
  useEffect(() => {
    // The answer to a like, say, may be from before the edit, and bring the old text back.
    if (editedAt && unfinishedMutations.size > 0) fetchPost({ postId }).catch(() => {});
  }, [editedAt, postId, fetchPost]);
  return { data, loading, error };
}
