import { UN_BOOKMARK_POST } from 'app/vantor/gql/src/posts/mutation/unBookmarkPost';
import { usePostAction } from './usePostAction';

/** Takes a post out of the member's bookmarks. */
export function useUnBookmarkPost({ postId }: { postId: number }) {
  const [unBookmarkPost, state] = usePostAction(UN_BOOKMARK_POST, postId);
  return { unBookmarkPost, ...state };
}
