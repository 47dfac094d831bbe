import { useSubscription } from '@apollo/client/react';
import { POST_COMMENT_PUBLISHED } from 'app/vantor/gql/src/posts/subscription/postCommentPublished';
import { useAppSettings } from 'lib/ui';

/** The comment on a post that was most recently published, edited or deleted. */
export function usePostCommentPublishedSubscription({ postId }: { postId: number }) {
  const { quibp_id: appId } = useAppSettings();
  const { data, loading, error } = useSubscription(POST_COMMENT_PUBLISHED, {
    variables: { postId, appId },
    skip: !postId,
  });
  return { data, loading, error };
}
