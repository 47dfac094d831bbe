import { onRoomEvent } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/roomChanges';
import { useEffect, useEffectEvent, useState } from 'react';

/** How often posts may have joined or left one of the rooms that a list is from; by default, any room. */
export function usePostChanges(isFrom: (roomId: number) => boolean = () => true) {
  const [count, setCount] = useState(0);
  const note = useEffectEvent((roomId: number) => {
    if (isFrom(roomId)) setCount((before) => before + 1);
  });
  useEffect(() => onRoomEvent((roomId) => note(roomId)), []);
  return count;
}
