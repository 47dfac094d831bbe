import { AdminLevel } from 'app/types';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useUser } from 'app/vantor/hooks/user/query/useUser';

/** Whether the member administers a room: its owners do, and the administrators of the whole organisation. */
export function useIsRoomAdmin({ roomId }: { roomId: string | number }): boolean {
  const { data: user, loading, error } = useUser();
  if (!user || loading || error) return false;
  const { adminLevel, roomsIdsAdminOf } = user;
  if (adminLevel === AdminLevel.super || adminLevel === AdminLevel.app) return true;
  return roomsIdsAdminOf.includes(parseId(roomId));
}
