import { useApolloClient } from '@apollo/client/react';
import { isNamed, lookUp } from 'app/vantor/client/creationLink';
import type { CreateRoomInput } from 'app/vantor/gql/generated/operations';
import { CREATE_ROOM } from 'app/vantor/gql/src/rooms/mutation/createRoom';
import { GET_ROOMS } from 'app/vantor/gql/src/rooms/query/getRooms';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback } from 'react';
import { refreshOwnRooms } from '../cacheUpdates/refreshOwnRooms';
import type { Room } from '../query/Room';

/** Creates a room and resolves to it. */
export function useCreateRoom() {
  const client = useApolloClient();
  const { stringifyJSON } = useStringifyJSON({ whole: true });
  const [send, state] = useAction(CREATE_ROOM, (input: CreateRoomInput) => ({
    variables: {
      input: {
        ...input,
        options: stringifyJSON(input.options),
        owners: stringifyJSON(input.owners),
        members: stringifyJSON(input.members),
        folders: stringifyJSON(input.folders),
        selectedTemplate: stringifyJSON(input.selectedTemplate),
      },
    },
    context: lookUp({
      query: GET_ROOMS,
      variables: { visibility: 'all' },
      find: ({ getRooms }) => getRooms.filter(isNamed(input.name)),
    }),
  }));
  const createRoom = useCallback(
    async (input: CreateRoomInput) => {
      const { data } = await send(input);
      void refreshOwnRooms(client);
      return data?.createRoom as Room;
    },
    [send, client],
  );
  return { createRoom, ...state };
}
