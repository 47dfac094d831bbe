import { UN_FEATURE_POST } from 'app/vantor/gql/src/posts/mutation/unFeaturePost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Takes a post out of the featured ones. */
export function useUnFeaturePost({ postId }: { postId: number }) {
  const [unFeaturePost, state] = useAction(UN_FEATURE_POST, () => ({ variables: { postId } }));
  return { unFeaturePost, ...state };
}
