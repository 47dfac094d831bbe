import { useApolloClient } from '@apollo/client/react';
import { isSameText, lookUp } from 'app/vantor/client/creationLink';
import { ADD_TO_BLACKLIST } from 'app/vantor/gql/src/blacklist/mutation/addToBlacklist';
import { GET_BLACKLIST } from 'app/vantor/gql/src/blacklist/query/getBlacklist';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback } from 'react';

/** Blocks a sender, who is appended to the cached list. */
export function useAddToBlacklist() {
  const client = useApolloClient();
  const [add, state] = useAction(ADD_TO_BLACKLIST, (text: string) => ({
    variables: { text },
    context: lookUp({
      query: GET_BLACKLIST,
      variables: {},
      find: ({ getBlacklist }) =>
        getBlacklist.filter((entry) => !entry.deleted && isSameText(entry.text, text)),
      staysOpen: true,
    }),
    update(cache, { data }) {
      if (!data) return;
      const added = data.addToBlacklist;
      cache.updateQuery({ query: GET_BLACKLIST }, (list) => ({
        getBlacklist: [
          // After a lost answer, the list has been read again.
          ...(list?.getBlacklist ?? []).filter(({ id }) => id !== added.id),
          added,
        ],
      }));
    },
  }));
  const addToBlacklist = useCallback(
    async (text: string) => {
      const isListed = client.readQuery({ query: GET_BLACKLIST }) !== null;
      await add(text);
      // The list hasn't loaded yet, so the cache has only the new entry.
      if (!isListed) await refreshQuery(client, GET_BLACKLIST);
    },
    [client, add],
  );
  return { addToBlacklist, ...state };
}
