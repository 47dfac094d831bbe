import { UN_FEATURE_POST } from 'app/vantor/gql/src/posts/mutation/unFeaturePost';
import { usePostAction } from './usePostAction';

/** Takes a post out of the featured ones. */
export function useUnFeaturePost({ postId }: { postId: number }) {
  const [unFeaturePost, state] = usePostAction(UN_FEATURE_POST, postId);
  return { unFeaturePost, ...state };
}
