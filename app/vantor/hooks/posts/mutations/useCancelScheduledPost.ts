import { lookUp } from 'app/vantor/client/creationLink';
import { CANCEL_SCHEDULED_POST } from 'app/vantor/gql/src/posts/mutation/cancelScheduledPost';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { isDraft } from 'app/vantor/hooks/posts/KnownPost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Turns a scheduled post back into a draft. */
export function useCancelScheduledPost() {
  const [cancelScheduledPost, state] = useAction(CANCEL_SCHEDULED_POST, (postId: number) => ({
    variables: { postId },
    // The server refuses to cancel it twice.
    context: lookUp({
      query: GET_POST,
      variables: { postId },
      find: ({ getPost }) => (isDraft(getPost) ? [getPost] : []),
      respond: (_, { getPost }) => getPost,
      isShared: true,
    }),
  }));
  return { cancelScheduledPost, ...state };
}
