import { ENABLE_COMMENTS } from 'app/vantor/gql/src/posts/mutation/enableComments';
import { usePostToggle } from './usePostToggle';

/** Opens a post to comments. */
export function useEnableComments({ postId }: { postId: number }) {
  const [enableComments, state] = usePostToggle(ENABLE_COMMENTS, postId, (post) => ({
    enableComments: { ...post, prohibitComments: false },
  }));
  return { enableComments, ...state };
}
