import { CANCEL_SCHEDULED_POST } from 'app/vantor/gql/src/posts/mutation/cancelScheduledPost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Turns a scheduled post back into a draft. */
export function useCancelScheduledPost() {
  const [cancelScheduledPost, state] = useAction(CANCEL_SCHEDULED_POST, (postId: number) => ({
    variables: { postId },
  }));
  return { cancelScheduledPost, ...state };
}
