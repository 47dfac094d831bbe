import { FEATURE_POST } from 'app/vantor/gql/src/posts/mutation/featurePost';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Features a post for everybody. */
export function useFeaturePost({ postId }: { postId: number }) {
  const [featurePost, state] = useAction(FEATURE_POST, () => ({ variables: { postId } }));
  return { featurePost, ...state };
}
