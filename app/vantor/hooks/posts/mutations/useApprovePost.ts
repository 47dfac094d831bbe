import { lookUp } from 'app/vantor/client/creationLink';
import { APPROVE_POST } from 'app/vantor/gql/src/posts/mutation/approvePost';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useReadPost } from '../query/useReadPost';
import { postQueue } from './postQueue';

/** Publishes a post that waited for approval, which may also move it. */
export function useApprovePost({ postId }: { postId: number }) {
  const readPost = useReadPost();
  const [approvePost, state] = useAction(APPROVE_POST, () => {
    const shown = readPost(postId)?.folder;
    return {
      variables: { postId },
      context: {
        ...postQueue(postId),
        // Where an approved post goes, the member may have no right to approve it once more.
        ...lookUp({
          query: GET_POST,
          variables: { postId },
          find: ({ getPost: { folder } }) => (folder && folder.id !== shown?.id ? [folder] : []),
          respond: (_, { getPost }) => getPost,
          isShared: true,
        }),
      },
    };
  });
  return { approvePost, ...state };
}
