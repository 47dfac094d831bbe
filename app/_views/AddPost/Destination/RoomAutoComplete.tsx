import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostStateAction } from 'app/_components/Post/PostContext/reducer';
import { Translate } from 'app/_translate';
import { SearchEntityType } from 'app/types';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { useMemo } from 'react';
import { chosenId } from './destinationRules';
import { useChangeLockedRoom } from './useChangeLockedRoom';
import { useRoomOfUrl } from './useRoomOfUrl';
import { useUploadsQuestion } from './useUploadsQuestion';

const ALL_ROOMS = { roomsICanPostIn: 1 };
const EVENT_ROOMS = { roomsICanPostIn: 1, eventRooms: 1 };

/** Picks the post's room. Once the post is stored, the room only changes through a dialog. */
export function RoomAutoComplete({ filterEventRooms }: { filterEventRooms?: boolean }) {
  const { state, saved, preFilledPost, dispatch, choosePlace } = usePostContextState();
  const { changeLockedRoom } = useChangeLockedRoom();
  useRoomOfUrl();

  const { roomId } = state;
  const { data: loaded } = useRoom({ roomId: roomId ?? undefined });
  const room = [loaded, saved?.room, preFilledPost?.room].find((known) => known?.id === roomId);
  // While the room loads there is no value, so the picker keeps showing what was chosen.
  const value = useMemo(
    () => (roomId ? room && [getSearchRoomEntity({ ...room, id: roomId })] : []),
    [room, roomId],
  );

  // A draft has lost its room if its author may no longer enter that.
  const isLocked = Boolean(state.postId && roomId);
  return (
    <AsyncSearchAutoComplete
      type={SearchEntityType.room}
      typeSpecificFilters={filterEventRooms ? EVENT_ROOMS : ALL_ROOMS}
      label={<Translate id="room" />}
      value={value}
      beforeChange={useUploadsQuestion()}
      onStateChange={(entries) =>
        dispatch({ type: PostStateAction.setRoomId, roomId: chosenId(entries) })
      }
      onOpen={choosePlace}
      disabled={isLocked}
      allowChangeOption={isLocked}
      changeOptionCallback={changeLockedRoom}
    />
  );
}
