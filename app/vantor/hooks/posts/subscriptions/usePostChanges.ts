import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import { onRoomEvent } from 'app/vantor/hooks/notifications/UnreadNotificationsContext/roomChanges';
import { useEffect, useEffectEvent, useState } from 'react';

/** Chat messages are events too, and must not keep an open list loading. */
const INTERVAL = 5000;

/**
 * Rises soon after posts may have joined or left one of the rooms that a list is from; by default,
 * any of the member's rooms.
 */
export function usePostChanges(isFrom: (roomId: number) => boolean = () => true) {
  const [count, setCount] = useState(0);
  const rise = useThrottle(() => setCount((before) => before + 1), INTERVAL, { trailing: true });
  const note = useEffectEvent((roomId: number) => {
    if (isFrom(roomId)) rise();
  });
  useEffect(() => onRoomEvent((roomId) => note(roomId)), []);
  return count;
}
