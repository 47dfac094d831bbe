import { useApolloClient } from '@apollo/client/react';
import { GET_POST_LIST } from 'app/vantor/gql/src/posts/query/getPostList';
import { useCallback } from 'react';
import { PostListType, postListVariables } from './postListRequest';

/** Returns a function that asks the server for the member's newest drafts. */
export function useFetchDrafts() {
  const client = useApolloClient();
  return useCallback(async () => {
    const { data } = await client.query({
      query: GET_POST_LIST,
      variables: postListVariables({ type: PostListType.drafts }),
      fetchPolicy: 'network-only',
      // An identical request that is already running may predate what this one must see.
      context: { queryDeduplication: false },
    });
    return data?.getPostList.postList ?? [];
  }, [client]);
}
