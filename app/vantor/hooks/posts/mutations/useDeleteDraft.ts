import { DELETE_POST } from 'app/vantor/gql/src/posts/mutation/deletePost';
import { reportingFailure } from 'app/vantor/hooks/shared/mutationFailures';
import { useCallback } from 'react';
import { isDraft, type KnownPost } from '../KnownPost';
import { useFetchPost } from '../query/useFetchPost';
import { useDeletePost } from './useDeletePost';

/**
 * Deletes a draft, but never a post: the draft may have been published on another device, unknown
 * to the cache. The server can't delete drafts only, so it is asked right before the deletion.
 * A version that the author hasn't seen stays too. Resolves to what has become of the draft.
 */
export function useDeleteDraft() {
  const fetchPost = useFetchPost();
  const { deletePost } = useDeletePost();
  return useCallback(
    async (postId: number, isKnown: (draft: KnownPost) => boolean) => {
      const failure = { mutation: DELETE_POST, isOptimistic: false };
      const post = await reportingFailure(fetchPost(postId), failure);
      if (post?.deleted) return 'deleted';
      if (!post || !isDraft(post)) return 'published';
      if (!isKnown(post)) return 'changed';
      await deletePost({ postId });
      return 'deleted';
    },
    [fetchPost, deletePost],
  );
}
