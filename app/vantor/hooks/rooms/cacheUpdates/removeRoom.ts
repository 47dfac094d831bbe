import type { ApolloCache, Reference } from '@apollo/client';
import { parseId } from 'app/vantor/hooks/shared/parseId';

/** Drops a deleted or left room from the member's cached rooms, whatever their `visibility`. */
export function removeRoom({ cache, roomId }: { cache: ApolloCache; roomId: string | number }) {
  const id = parseId(roomId);
  cache.modify<{ getRooms: Reference[] }>({
    fields: {
      getRooms: (rooms, { readField }) =>
        Array.isArray(rooms) ? rooms.filter((room) => readField('id', room) !== id) : rooms,
    },
  });
  cache.evict({ fieldName: 'getRoomList' });
}
