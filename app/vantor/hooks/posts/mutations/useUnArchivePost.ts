import { UN_ARCHIVE_POST } from 'app/vantor/gql/src/posts/mutation/unArchivePost';
import { usePostAction } from './usePostAction';

/** Brings a post back from the archive. */
export function useUnArchivePost({ postId }: { postId: number }) {
  const [unArchivePost, state] = usePostAction(UN_ARCHIVE_POST, postId);
  return { unArchivePost, ...state };
}
