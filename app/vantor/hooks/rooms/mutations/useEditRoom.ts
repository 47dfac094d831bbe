import type { EditRoomInput } from 'app/vantor/gql/generated/operations';
import { EDIT_ROOM } from 'app/vantor/gql/src/rooms/mutation/editRoom';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { forgetPostLists } from '../cacheUpdates/forgetPostLists';
import { setInHomefeed } from './homefeedRooms';

/** Saves a room's details, options and folders. */
export function useEditRoom() {
  const { stringifyJSON } = useStringifyJSON({ whole: true });
  const [editRoom, state] = useAction(EDIT_ROOM, (input: EditRoomInput) => ({
    variables: {
      input: {
        ...input,
        options: stringifyJSON(input.options),
        folders: stringifyJSON(input.folders),
      },
    },
    update: (cache, { data }) => {
      forgetPostLists(cache);
      if (data) setInHomefeed(data.editRoom.showPostsInHomefeed)(cache, input.roomId);
    },
  }));
  return { editRoom, ...state };
}
