import { GET_POST_LIST } from 'app/vantor/gql/src/posts/query/getPostList';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useCallback } from 'react';
import { PostListType, postListVariables } from './postListRequest';

/** Returns a function that asks the server for the member's newest drafts. */
export function useFetchDrafts() {
  const fetchList = useFetchLatest(GET_POST_LIST);
  return useCallback(async () => {
    const data = await fetchList(postListVariables({ type: PostListType.drafts }));
    return data?.getPostList.postList ?? [];
  }, [fetchList]);
}
