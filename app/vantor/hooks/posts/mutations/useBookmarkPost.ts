import { BOOKMARK_POST } from 'app/vantor/gql/src/posts/mutation/bookmarkPost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Adds a post to the member's bookmarks. */
export function useBookmarkPost({ postId }: { postId: number }) {
  const [bookmarkPost, state] = useAction(BOOKMARK_POST, () => ({ variables: { postId } }));
  return { bookmarkPost, ...state };
}
