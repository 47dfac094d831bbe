import { useApolloClient } from '@apollo/client/react';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useEffect } from 'react';
import { refreshOwnRooms } from '../cacheUpdates/refreshOwnRooms';
import type { Room } from './Room';

/**
 * Reloads the member's rights when a room disagrees with them. No event tells members that someone
 * else has made them an owner, or taken that away.
 */
export function useOwnershipSync({ id, admins }: Partial<Room>) {
  const client = useApolloClient();
  const { data: me } = useUser();
  const isOwner = admins?.some((admin) => admin.id === me?.id);
  const disputedId = id && me && isOwner !== me.roomsIdsAdminOf.includes(id) ? id : undefined;
  useEffect(() => {
    if (disputedId) void refreshOwnRooms(client);
  }, [disputedId, client]);
}
