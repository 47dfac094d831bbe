import { AdminLevel } from 'app/types';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useUser } from 'app/vantor/hooks/user/query/useUser';

/** Whether the member is an owner of the room or an administrator of the organisation. */
export function useIsRoomAdmin({ roomId }: { roomId: string | number }): boolean {
  const { data: user, loading, error } = useUser();
  if (!user || loading || error) return false;
  const { adminLevel, roomsIdsAdminOf } = user;
  if (adminLevel === AdminLevel.super || adminLevel === AdminLevel.app) return true;
  return roomsIdsAdminOf.includes(parseId(roomId));
}
