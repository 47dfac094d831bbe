import { APPROVE_POST } from 'app/vantor/gql/src/posts/mutation/approvePost';
import { usePostAction } from './usePostAction';

/** Publishes a post that waited for approval. */
export function useApprovePost({ postId }: { postId: number }) {
  const [approvePost, state] = usePostAction(APPROVE_POST, postId);
  return { approvePost, ...state };
}
