import { UNSUBSCRIBE_FROM_POST } from 'app/vantor/gql/src/posts/mutation/unsubscribeFromPost';
import { usePostToggle } from './usePostToggle';

/** Stops following a post. */
export function useUnsubscribeFromPost({ postId }: { postId: number }) {
  const [unsubscribeFromPost, state] = usePostToggle(UNSUBSCRIBE_FROM_POST, postId, (post) => ({
    unsubscribeFromPost: { ...post, subscribed: false },
  }));
  return { unsubscribeFromPost, ...state };
}
