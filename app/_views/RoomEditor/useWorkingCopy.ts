import { DEFAULT_STATE } from 'app/_components/Room/roomState';
import { translateRoomInfoForState } from 'app/_components/Room/translateRoomInfoForState';
import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import { useRefreshRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { useRoom } from 'app/vantor/hooks/rooms/query/useRoom';
import { useReducer, useState } from 'react';
import { reducer } from './reducer';

const baseOf = (room: Partial<Room>) => ({
  room,
  stored: room.id ? translateRoomInfoForState({ room }) : DEFAULT_STATE,
});

/** A room's working copy. It follows the stored room, but keeps the edits while `isEditing`. */
export function useWorkingCopy(roomId: number, isEditing: boolean) {
  const { data: room } = useRoom({ roomId });
  const [base, setBase] = useState(() => baseOf(room));
  const [state, dispatch] = useReducer(reducer, base.stored);
  // Fields flush their text as they unmount, by which time the copy may be of another room. So
  // each edit starts from the stored room; only the people picked for it carry over.
  const [wasEditing, setWasEditing] = useState(isEditing);
  if (isEditing !== wasEditing) {
    setWasEditing(isEditing);
    const { owners, members } = state;
    if (isEditing) dispatch({ type: 'resetState', newState: { ...base.stored, owners, members } });
  }
  // The room is empty while it is fetched anew, which an edit must survive.
  if (room !== base.room && (room.id || !isEditing)) {
    const next = baseOf(room);
    setBase(next);
    if (isEditing) dispatch({ type: 'rebaseState', base: base.stored, stored: next.stored });
    else dispatch({ type: 'resetState', newState: next.stored });
  }

  const refreshRoom = useRefreshRoom(roomId);
  /** The edits on top of what the server has now. A save sends every field, also untouched ones. */
  const rebaseOnServer = async () => {
    const { stored } = baseOf((await refreshRoom()) ?? base.room);
    return { state: reducer(state, { type: 'rebaseState', base: base.stored, stored }), stored };
  };
  return { state, dispatch, stored: base.stored, rebaseOnServer };
}

export type WorkingCopy = ReturnType<typeof useWorkingCopy>;
