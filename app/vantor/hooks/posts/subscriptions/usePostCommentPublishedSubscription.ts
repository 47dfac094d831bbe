import { useApolloClient } from '@apollo/client/react';
import { COMMENT_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/commentDetailsFields';
import { POST_COMMENT_PUBLISHED } from 'app/vantor/gql/src/posts/subscription/postCommentPublished';
import { useLiveEvents } from 'app/vantor/hooks/shared/useLiveEvents';
import { useAppSettings } from 'lib/ui';
import type { PostComment } from '../query/postComments/commentTree';
import { useCommentThread } from '../query/postComments/GlobalCommentsDataContext';

/** Merges each comment that is published, edited or deleted on a post into its thread. */
export function usePostCommentPublishedSubscription({ postId }: { postId: number }) {
  const { quibp_id: appId } = useAppSettings();
  const { cache } = useApolloClient();
  const { addUpdateComment } = useCommentThread();
  useLiveEvents(POST_COMMENT_PUBLISHED, {
    variables: { postId, appId },
    onEvent: ({ postCommentPublished: event }) => {
      // Read it back from the cache, which parses the attachments' JSON fields.
      const cached = cache.readFragment<PostComment>({
        id: cache.identify(event),
        fragment: COMMENT_DETAILS_FIELDS,
        fragmentName: 'commentDetailsFields',
      });
      addUpdateComment({ comment: cached ?? event });
    },
  });
}
