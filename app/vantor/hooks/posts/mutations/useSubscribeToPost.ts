import { SUBSCRIBE_TO_POST } from 'app/vantor/gql/src/posts/mutation/subscribeToPost';
import { usePostToggle } from './usePostToggle';

/** Follows a post. */
export function useSubscribeToPost({ postId }: { postId: number }) {
  const [subscribeToPost, state] = usePostToggle(SUBSCRIBE_TO_POST, postId, (post) => ({
    subscribeToPost: { ...post, subscribed: true },
  }));
  return { subscribeToPost, ...state };
}
