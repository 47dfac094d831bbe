import { useApolloClient } from '@apollo/client/react';
import { SearchType } from 'app/types';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { useCallback } from 'react';
import { readEntities } from './useLazySearch';

/** What follows an alias in "@jun, please" or "@jun's idea". An alias may itself end in a full stop. */
const SENTENCE_MARKS = [
  /(?<=[\p{L}\p{N}._-])(['’]s)?[^\p{L}\p{N}._-]*$/u,
  /(?<=[\p{L}\p{N}_-])(['’]s)?[^\p{L}\p{N}_-]*$/u,
];

/** Returns a function that finds the member whom a mention such as "@jun" names. */
export function useFindMember() {
  const client = useApolloClient();
  return useCallback(
    async (mention: string) => {
      const words = [mention, ...SENTENCE_MARKS.map((marks) => mention.replace(marks, ''))];
      for (const searchText of new Set(words)) {
        const { data } = await client.query({
          query: SEARCH,
          variables: { input: { searchText, type: SearchType.user } },
        });
        // The search also finds names and addresses, and longer aliases.
        const wanted = searchText.trim().toLowerCase();
        const member = readEntities(data?.searchWithPagination).find(
          ({ typeSpecificProps }) => `@${typeSpecificProps?.alias}`.toLowerCase() === wanted,
        );
        if (member) return member;
      }
      return undefined;
    },
    [client],
  );
}
