import { onFirstConnection } from 'app/vantor/client/reconnections';
import { GET_POST_COMMENT_COUNT } from 'app/vantor/gql/src/posts/query/getPostCommentCount';
import { POST_COMMENT_PUBLISHED } from 'app/vantor/gql/src/posts/subscription/postCommentPublished';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useLiveRefetch } from 'app/vantor/hooks/shared/useLiveRefetch';
import { useAppSettings } from 'lib/ui';
import { useEffect } from 'react';
import { useCommentThread } from '../query/postComments/GlobalCommentsDataContext';

/** Merges each comment that is published, edited or deleted on a post into its thread. */
export function usePostCommentPublishedSubscription({ postId }: { postId: number }) {
  const { quibp_id: appId } = useAppSettings();
  const fetchCount = useFetchLatest(GET_POST_COMMENT_COUNT);
  // Events don't carry the post's count, and the thread only knows the loaded comments.
  const recount = useLiveRefetch(() => fetchCount({ postId }), { isPaused: false });
  useEffect(() => onFirstConnection(recount), [recount]);
  const { addUpdateComment } = useCommentThread();
  useLiveEvents(POST_COMMENT_PUBLISHED, {
    variables: { postId, appId },
    onEvent: ({ postCommentPublished: event }) => {
      addUpdateComment({ comment: event });
      recount();
    },
  });
}
