import { useMemo, useState } from 'react';

/** Which rooms are switched on. A new room switches all of them on again. */
export function useToggledRooms(rooms: readonly { id: number }[]) {
  const [off, setOff] = useState<readonly number[]>([]);
  const [roomCount, setRoomCount] = useState(rooms.length);
  if (roomCount !== rooms.length) {
    setRoomCount(rooms.length);
    setOff([]);
  }
  const toggledRoomIds = useMemo(
    () => rooms.map(({ id }) => id).filter((id) => !off.includes(id)),
    [rooms, off],
  );
  const handleToggle = (roomId: number) =>
    setOff((ids) => (ids.includes(roomId) ? ids.filter((id) => id !== roomId) : [...ids, roomId]));
  return { toggledRoomIds, handleToggle };
}
