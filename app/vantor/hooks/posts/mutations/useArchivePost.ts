import { ARCHIVE_POST } from 'app/vantor/gql/src/posts/mutation/archivePost';
import { usePostAction } from './usePostAction';

/** Moves a post into its room's archive. */
export function useArchivePost({ postId }: { postId: number }) {
  const [archivePost, state] = usePostAction(ARCHIVE_POST, postId);
  return { archivePost, ...state };
}
