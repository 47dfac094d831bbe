import { BOOKMARK_POST } from 'app/vantor/gql/src/posts/mutation/bookmarkPost';
import { usePostAction } from './usePostAction';

/** Adds a post to the member's bookmarks. */
export function useBookmarkPost({ postId }: { postId: number }) {
  const [bookmarkPost, state] = usePostAction(BOOKMARK_POST, postId);
  return { bookmarkPost, ...state };
}
