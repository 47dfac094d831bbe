import { GET_ROOM_MEMBER_IDS } from 'app/vantor/gql/src/rooms/query/getRoomMemberIds';
import { useQuery } from 'app/vantor/polyfill/useQuery';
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
  const { data } = useQuery(GET_ROOM_MEMBER_IDS, {
    variables: { roomId },
    skip: roomType !== 'chat',
    context: { hasDefault: true, refetchOnReconnect: false },
  });
  const membersIds = data?.getRoom.membersIds;
  const myId = currentUser?.id;
  const partners = useMemo(() => {
    const partners = membersIds?.filter((id) => id !== myId) ?? [];
    return membersIds?.length === 2 && partners.length === 1 ? partners : [];
  }, [membersIds, myId]);
  useEffect(() => partners.forEach(registerUser), [partners, registerUser]);
  return {
    hasOnlineStatus: partners.length > 0,
    isOnline: partners.some((id) => onlineUsersIds.includes(id)),
  };
}
