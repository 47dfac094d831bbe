import { UNLIKE_POST } from 'app/vantor/gql/src/posts/mutation/unlikePost';
import { usePostToggle } from './usePostToggle';

/** Takes a like back. */
export function useUnlikePost({ id }: { id: number }) {
  const [unlikePost, state] = usePostToggle(UNLIKE_POST, id, (post) => ({
    unlikePost: { ...post, likedByMe: false, totalLikes: post.totalLikes - 1 },
  }));
  return { unlikePost, ...state };
}
