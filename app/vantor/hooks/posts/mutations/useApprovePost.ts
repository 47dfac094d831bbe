import { lookUp } from 'app/vantor/client/creationLink';
import { APPROVE_POST } from 'app/vantor/gql/src/posts/mutation/approvePost';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { postQueue } from './postQueue';

/** Publishes a post that waited for approval, which may also move it. */
export function useApprovePost({ postId }: { postId: number }) {
  const [approvePost, state] = useAction(APPROVE_POST, () => ({
    variables: { postId },
    context: {
      ...postQueue(postId),
      // Where an approved post goes, the member may have no right to approve it once more.
      ...lookUp({
        query: GET_POST,
        variables: { postId },
        find: ({ getPost }) => [{ id: getPost.room?.id ?? 0 }],
        respond: (_, { getPost }) => getPost,
      }),
    },
  }));
  return { approvePost, ...state };
}
