import { isNamed, lookUp } from 'app/vantor/client/creationLink';
import type { EditRoomInput } from 'app/vantor/gql/generated/operations';
import { EDIT_ROOM } from 'app/vantor/gql/src/rooms/mutation/editRoom';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { forgetPostLists } from '../cacheUpdates/forgetPostLists';
import { setInHomefeed } from './homefeedRooms';
import { roomQueue } from './roomQueue';

/** Saves a room's details, options and folders. */
export function useEditRoom() {
  const { stringifyJSON } = useStringifyJSON({ whole: true });
  const [editRoom, state] = useAction(EDIT_ROOM, (input: EditRoomInput) => {
    const { roomId } = input;
    const folders = input.folders as { id: number | string; name: string }[] | undefined;
    const newFolder = folders?.find(({ id }) => typeof id !== 'number');
    return {
      variables: {
        input: {
          ...input,
          options: stringifyJSON(input.options),
          folders: stringifyJSON(input.folders),
        },
      },
      // The server would add it twice.
      context: newFolder
        ? {
            ...lookUp({
              query: GET_ROOM,
              variables: { roomId },
              find: ({ getRoom }) => getRoom.folders.filter(isNamed(newFolder.name)),
              respond: (_, { getRoom }) => getRoom,
              staysOpen: true,
            }),
            // The editor outlives a cancelled edit.
            form: newFolder.id,
          }
        : roomQueue(roomId),
      update: (cache, { data }) => {
        forgetPostLists(cache);
        if (data) setInHomefeed(data.editRoom.showPostsInHomefeed)(cache, roomId);
      },
    };
  });
  return { editRoom, ...state };
}
