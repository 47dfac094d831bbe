import { useApolloClient } from '@apollo/client/react';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { SearchType } from 'app/types';
import { SEARCH_FOR_MEMBER_BY_EMAIL } from 'app/vantor/gql/src/search/query/searchForMemberByEmail';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { USERS_BY_IDS } from 'app/vantor/hooks/user/query/useUsersByIds';
import { useCallback } from 'react';
import { isOptionDefined } from '../isOptionDefined';
import { readEntities, type SearchScope, useSearchInput } from './useLazySearch';

/**
 * Returns a function that finds the one entity that a text stands for: an address, a name or an id.
 * Of several with the same name it finds none, since nobody has chosen between them.
 */
export function useFindNamed(scope: SearchScope) {
  const client = useApolloClient();
  const inputFor = useSearchInput(scope);
  const hasPeople = scope.type === SearchType.user || scope.type === SearchType.userAndGroup;

  return useCallback(
    async (text: string) => {
      const search = async (searchText: string) => {
        const variables = { input: inputFor(searchText) };
        const { data } = await client.query({ query: SEARCH, variables, fetchPolicy: 'no-cache' });
        return readEntities(data?.searchWithPagination);
      };
      /** Members may have several addresses, and only some are verified: the server knows whose it is. */
      const ownerOf = async (email: string) => {
        const query = SEARCH_FOR_MEMBER_BY_EMAIL;
        const { data } = await client.query({
          query,
          variables: { email },
          fetchPolicy: 'no-cache',
        });
        const id = data?.searchForMemberByEmail?.id;
        return id && (await search(email)).find((one) => one.id === `user-${id}`);
      };
      const memberWithId = async (userIds: string) => {
        const { data } = await client.query({ query: USERS_BY_IDS, variables: { userIds } });
        const [member] = data?.getUsersInfoByIds ?? [];
        // They may not belong to the room that is searched.
        return member && (await search(member.label)).find(({ id }) => id === member.id);
      };

      const wanted = text.trim();
      if (hasPeople && isEmailAddress(wanted)) return (await ownerOf(wanted)) || undefined;
      const name = wanted.replace(/^@/, '');
      const named = (await search(wanted)).filter((entity) => isOptionDefined(entity, name));
      if (!named.length && hasPeople && /^\d+$/.test(wanted)) return memberWithId(wanted);
      return named.length === 1 ? named[0] : undefined;
    },
    [client, inputFor, hasPeople],
  );
}
