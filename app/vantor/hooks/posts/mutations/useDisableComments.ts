import { DISABLE_COMMENTS } from 'app/vantor/gql/src/posts/mutation/disableComments';
import { usePostToggle } from './usePostToggle';

/** Closes a post to further comments. */
export function useDisableComments({ postId }: { postId: number }) {
  const [disableComments, state] = usePostToggle(DISABLE_COMMENTS, postId, (post) => ({
    disableComments: { ...post, prohibitComments: true },
  }));
  return { disableComments, ...state };
}
