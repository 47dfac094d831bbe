import { APPROVE_POST } from 'app/vantor/gql/src/posts/mutation/approvePost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Publishes a post that waited for approval. */
export function useApprovePost({ postId }: { postId: number }) {
  const [approvePost, state] = useAction(APPROVE_POST, () => ({ variables: { postId } }));
  return { approvePost, ...state };
}
