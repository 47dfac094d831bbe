import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { GET_GROUP } from 'app/vantor/gql/src/groups/query/getGroup';
import { USERS_BY_IDS } from 'app/vantor/hooks/user/query/useUsersByIds';
import { useEffect, useMemo, useState } from 'react';
import type { SearchEntity } from '../SearchEntity';
import { getSearchUserGroupEntity, getSearchUserOrUserGroupEntity } from '../searchEntities';

interface StoredEntry {
  type: 'group' | 'user';
  id: number | string;
}

async function findMembers(client: ApolloClient, ids: StoredEntry['id'][]) {
  if (!ids.length) return [];
  const variables = { userIds: ids.join() };
  const { data } = await client.query({ query: USERS_BY_IDS, variables });
  return data?.getUsersInfoByIds ?? [];
}

async function findGroup(client: ApolloClient, id: StoredEntry['id']) {
  const { data } = await client.query({ query: GET_GROUP, variables: { id: Number(id) } });
  return data ? [getSearchUserGroupEntity(data.getGroup)] : [];
}

/**
 * Turns stored member and group ids into picker entities. Each is labelled with its id until its
 * name has loaded; deleted members and groups keep the id as their label.
 */
export function useStoredEntities(stored: readonly StoredEntry[]) {
  const client = useApolloClient();
  const [named, setNamed] = useState<ReadonlyMap<string, SearchEntity>>(new Map());
  useEffect(() => {
    const idsOf = (type: StoredEntry['type']) =>
      stored.filter((entry) => entry.type === type).map(({ id }) => id);
    let isLatest = true;
    const found = Promise.allSettled([
      findMembers(client, idsOf('user')),
      ...idsOf('group').map((id) => findGroup(client, id)),
    ]);
    void found.then((results) => {
      const entities = results.flatMap((result) =>
        result.status === 'fulfilled' ? result.value : [],
      );
      if (isLatest) setNamed(new Map(entities.map((entity) => [entity.id, entity])));
    });
    return () => {
      isLatest = false;
    };
  }, [client, stored]);

  return useMemo(
    () =>
      stored.flatMap((entry) => {
        const entity = getSearchUserOrUserGroupEntity(entry);
        return entity ? (named.get(entity.id) ?? entity) : [];
      }),
    [stored, named],
  );
}
