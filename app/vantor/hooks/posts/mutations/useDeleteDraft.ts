import { DELETE_POST } from 'app/vantor/gql/src/posts/mutation/deletePost';
import { reportingFailure } from 'app/vantor/hooks/shared/mutationFailures';
import { useCallback } from 'react';
import { isDraft } from '../KnownPost';
import { useFetchPost } from '../query/useFetchPost';
import { useDeletePost } from './useDeletePost';

/**
 * Deletes a draft, but never a post: the draft may have been published on another device, unknown
 * to the cache. The server can't delete drafts only, so it is asked right before the deletion.
 * Resolves to false if there is a post now, which stays.
 */
export function useDeleteDraft() {
  const fetchPost = useFetchPost();
  const { deletePost } = useDeletePost();
  return useCallback(
    async (postId: number) => {
      const failure = { mutation: DELETE_POST, isOptimistic: false };
      const post = await reportingFailure(fetchPost(postId), failure);
      if (isDraft(post)) await deletePost({ postId });
      return isDraft(post) || Boolean(post?.deleted);
    },
    [fetchPost, deletePost],
  );
}
