import { UN_ARCHIVE_POST } from 'app/vantor/gql/src/posts/mutation/unArchivePost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Brings a post back from the archive. */
export function useUnArchivePost({ postId }: { postId: number }) {
  const [unArchivePost, state] = useAction(UN_ARCHIVE_POST, () => ({ variables: { postId } }));
  return { unArchivePost, ...state };
}
