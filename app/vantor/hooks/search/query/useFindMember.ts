import { useApolloClient } from '@apollo/client/react';
import { SearchType } from 'app/types';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { useCallback } from 'react';
import { readEntities } from './useLazySearch';

/** Returns a function that finds the member whom a mention such as "@jun" names. */
export function useFindMember() {
  const client = useApolloClient();
  return useCallback(
    async (mention: string) => {
      const { data } = await client.query({
        query: SEARCH,
        variables: { input: { searchText: mention, type: SearchType.user } },
      });
      // The search also finds names and addresses, and longer aliases.
      const wanted = mention.trim().toLowerCase();
      return readEntities(data?.searchWithPagination).find(
        ({ typeSpecificProps }) => `@${typeSpecificProps?.alias}`.toLowerCase() === wanted,
      );
    },
    [client],
  );
}
