import { CLONE_POST } from 'app/vantor/gql/src/posts/mutation/clonePost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Copies a post into a new draft of the member. */
export function useClonePost({ postId }: { postId: number }) {
  const [clonePost, state] = useAction(CLONE_POST, () => ({ variables: { postId } }));
  return { clonePost, ...state };
}
