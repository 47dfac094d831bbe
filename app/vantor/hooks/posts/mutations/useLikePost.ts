import { LIKE_POST } from 'app/vantor/gql/src/posts/mutation/likePost';
import { usePostToggle } from './usePostToggle';

/** Likes a post. */
export function useLikePost({ id }: { id: number }) {
  const [likePost, state] = usePostToggle(LIKE_POST, id, (post) => ({
    likePost: { ...post, likedByMe: true, totalLikes: post.totalLikes + 1 },
  }));
  return { likePost, ...state };
}
