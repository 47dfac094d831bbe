import { useCallback } from 'react';
import { PostListType } from '../query/postListRequest';
import { usePostListRefetchContext } from './PostListRefetchContext';

/**
 * Returns a function to call once the member has answered or completed something: the home feed
 * comes with the numbers of their open tasks, courses and invitations.
 */
export function useRefetchOpenItems() {
  const setStatus = usePostListRefetchContext()?.setShouldRefetchPostList;
  return useCallback(
    () => setStatus?.([{ key: PostListType.home, shouldRefetch: true }]),
    [setStatus],
  );
}
