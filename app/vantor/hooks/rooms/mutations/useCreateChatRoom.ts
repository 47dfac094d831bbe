import { useApolloClient } from '@apollo/client/react';
import { isNamed, lookUp } from 'app/vantor/client/creationLink';
import type { CreateChatRoomInput } from 'app/vantor/gql/generated/operations';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { CREATE_CHAT_ROOM } from 'app/vantor/gql/src/rooms/mutation/createChatRoom';
import { GET_ROOMS } from 'app/vantor/gql/src/rooms/query/getRooms';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useCallback, useState } from 'react';
import { refreshOwnRooms } from '../cacheUpdates/refreshOwnRooms';

/** Starts a chat or direct message. Resolves once the menu lists it; the caller shows the toast. */
export function useCreateChatRoom() {
  const client = useApolloClient();
  const [loading, setLoading] = useState(false);
  const [send, { error }] = useAction(CREATE_CHAT_ROOM, (input: CreateChatRoomInput) => ({
    variables: { input },
    // The server starts a direct message only once.
    context: input.isDM
      ? { isRepeatable: true }
      : lookUp({
          query: GET_ROOMS,
          variables: { visibility: 'all' },
          find: ({ getRooms }) => getRooms.filter(isNamed(input.name ?? '')),
        }),
  }));
  const createChatRoom = useCallback(
    async (isDM: boolean, name: string, userIds: (string | number)[]) => {
      setLoading(true);
      try {
        const result = await send({ userIds: userIds.map(parseId), isDM, name });
        void refreshOwnRooms(client);
        await refreshQuery(client, GET_MY_MENU);
        return result;
      } finally {
        setLoading(false);
      }
    },
    [send, client],
  );
  return { createChatRoom, loading, error };
}
