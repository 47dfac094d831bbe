import { UN_BOOKMARK_POST } from 'app/vantor/gql/src/posts/mutation/unBookmarkPost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Takes a post out of the member's bookmarks. */
export function useUnBookmarkPost({ postId }: { postId: number }) {
  const [unBookmarkPost, state] = useAction(UN_BOOKMARK_POST, () => ({ variables: { postId } }));
  return { unBookmarkPost, ...state };
}
