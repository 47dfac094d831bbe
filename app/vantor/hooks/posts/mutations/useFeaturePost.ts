import { FEATURE_POST } from 'app/vantor/gql/src/posts/mutation/featurePost';
import { usePostAction } from './usePostAction';

/** Features a post for everybody. */
export function useFeaturePost({ postId }: { postId: number }) {
  const [featurePost, state] = usePostAction(FEATURE_POST, postId);
  return { featurePost, ...state };
}
