import { useApolloClient } from '@apollo/client/react';
import { SearchType } from 'app/types';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { useCallback } from 'react';
import type { SearchEntity } from '../SearchEntity';

/** Returns a function that finds the first member matching a search text such as "@jun". */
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
