import { useApolloClient } from '@apollo/client/react';
import { SearchType } from 'app/types';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { useCallback } from 'react';
import type { SearchEntity } from '../SearchEntity';

/** The first member that a text finds, such as "@jun". */
export function useFindMember() {
  const client = useApolloClient();
  return useCallback(
    async (searchText: string) => {
      const { data } = await client.query({
        query: SEARCH,
        variables: { input: { searchText, type: SearchType.user } },
      });
      return data?.searchWithPagination.results[0] as SearchEntity | undefined;
    },
    [client],
  );
}
