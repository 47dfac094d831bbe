import { GET_ROOM_NEWSLETTERS } from 'app/vantor/gql/src/newsletters/query/getRoomNewsletters';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import type { Newsletter } from '../Newsletter';

const none: Newsletter[] = [];

/** The newsletters that include a room's posts. Only those who administer the room may ask. */
export function useRoomNewsletters({ roomId }: { roomId: string | number }) {
  const { loading, error, data } = useRevalidatedQuery(GET_ROOM_NEWSLETTERS, {
    variables: { roomId: parseId(roomId) },
  });
  return { loading, error, data: (data?.getRoomNewsletters ?? none) as Newsletter[] };
}
