import { ARCHIVE_POST } from 'app/vantor/gql/src/posts/mutation/archivePost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Moves a post into its room's archive. */
export function useArchivePost({ postId }: { postId: number }) {
  const [archivePost, state] = useAction(ARCHIVE_POST, () => ({ variables: { postId } }));
  return { archivePost, ...state };
}
