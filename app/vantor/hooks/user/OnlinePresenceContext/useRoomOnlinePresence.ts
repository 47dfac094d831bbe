import { RoomVisibility, useRooms } from 'app/vantor/hooks/rooms/query/useRooms';
import { useEffect, useMemo } from 'react';
import { useOnlinePresenceContext } from './OnlinePresenceContext';

interface RoomOfLink {
  roomId: number;
  /** The type of the room's form. */
  roomType: string;
}

/** Whether the other member of a one-to-one chat is online. Other rooms have no status. */
export function useRoomOnlinePresence({ roomId, roomType }: RoomOfLink) {
  const { onlineUsersIds, registerUser, currentUser } = useOnlinePresenceContext();
  const { data: rooms } = useRooms(RoomVisibility.all, { skip: roomType !== 'chat' });
  const myId = currentUser?.id;
  const partners = useMemo(() => {
    const { membersIds = [] } = rooms.find(({ id }) => id === roomId) ?? {};
    const partners = membersIds.filter((id) => id !== myId);
    return membersIds.length === 2 && partners.length === 1 ? partners : [];
  }, [rooms, roomId, myId]);
  useEffect(() => partners.forEach(registerUser), [partners, registerUser]);
  return {
    hasOnlineStatus: partners.length > 0,
    isOnline: partners.some((id) => onlineUsersIds.includes(id)),
  };
}
