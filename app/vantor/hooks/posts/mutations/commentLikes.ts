import { setting } from 'app/vantor/client/queueLink';
import { LIKE_COMMENT } from 'app/vantor/gql/src/posts/mutation/likeComment';
import { UNLIKE_COMMENT } from 'app/vantor/gql/src/posts/mutation/unlikeComment';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import type { PostComment } from '../query/postComments/commentTree';
import { useCommentThread } from '../query/postComments/GlobalCommentsDataContext';

type Likes = Pick<PostComment, '__typename' | 'id' | 'likedByMe' | 'totalLikes'>;

/** Shows the new state in the thread at once, then the server's, or the old one on failure. */
function useOptimisticLike(
  id: number,
  likedByMe: boolean,
  send: (expected: Likes) => Promise<Likes | undefined>,
) {
  const { getComment, addUpdateComment } = useCommentThread();
  return () => {
    const before = getComment(id);
    const totalLikes = Math.max(0, (before?.totalLikes ?? 0) + (likedByMe ? 1 : -1));
    const expected: Likes = { __typename: 'PostComment', id, likedByMe, totalLikes };
    const restored = before && { id, likedByMe: before.likedByMe, totalLikes: before.totalLikes };
    addUpdateComment({ comment: expected });
    send(expected)
      .catch(() => restored)
      .then((comment) => comment && addUpdateComment({ comment }));
  };
}

export function useLikeComment({ id }: { id: number }) {
  const [send, state] = useAction(LIKE_COMMENT, (likeComment: Likes) => ({
    variables: { commentId: id },
    context: setting(`commentLike:${id}`),
    optimisticResponse: { likeComment },
  }));
  const likeComment = useOptimisticLike(
    id,
    true,
    async (expected) => (await send(expected)).data?.likeComment,
  );
  return { likeComment, ...state };
}

export function useUnlikeComment({ id }: { id: number }) {
  const [send, state] = useAction(UNLIKE_COMMENT, (unlikeComment: Likes) => ({
    variables: { commentId: id },
    context: setting(`commentLike:${id}`),
    optimisticResponse: { unlikeComment },
  }));
  const unlikeComment = useOptimisticLike(
    id,
    false,
    async (expected) => (await send(expected)).data?.unlikeComment,
  );
  return { unlikeComment, ...state };
}
