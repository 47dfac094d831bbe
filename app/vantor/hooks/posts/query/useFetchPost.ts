import { useApolloClient } from '@apollo/client/react';
import { GET_POST } from 'app/vantor/gql/src/posts/query/getPost';
import { isRecordRefused } from 'app/vantor/hooks/shared/isServerRejection';
import { fetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useCallback } from 'react';

/**
 * Returns a function that asks the server for a post, whatever the cache holds. After a lost answer, it
 * can wait until the line is back.
 */
export function useFetchPost() {
  const client = useApolloClient();
  return useCallback(
    async (postId: number, { isRepeatable = false } = {}) => {
      const data = await fetchLatest(client, GET_POST, { postId }, { isRepeatable });
      return data?.getPost;
    },
    [client],
  );
}

/**
 * Returns a function that asks the server whether a post has been deleted, or closed to the member.
 * Without an answer it says no.
 */
export function useIsPostGone() {
  const fetchPost = useFetchPost();
  return useCallback(
    (postId: number) => fetchPost(postId).then((post) => post?.deleted ?? false, isRecordRefused),
    [fetchPost],
  );
}
