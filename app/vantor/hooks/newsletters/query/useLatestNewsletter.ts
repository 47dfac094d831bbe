import { GET_ALL_NEWSLETTERS } from 'app/vantor/gql/src/newsletters/query/getAllNewsletters';
import { GET_ROOM_NEWSLETTERS } from 'app/vantor/gql/src/newsletters/query/getRoomNewsletters';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import type { Newsletter } from '../Newsletter';

/** Returns a function that fetches the newsletter. Owners of a room may only read that room's. */
export function useLatestNewsletter({ id, roomId }: { id?: number; roomId?: number }) {
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const fetchAll = useFetchLatest(GET_ALL_NEWSLETTERS);
  const fetchOfRoom = useFetchLatest(GET_ROOM_NEWSLETTERS);
  return async () => {
    if (!id || !(isAppAdmin || roomId)) return undefined;
    const all = isAppAdmin
      ? (await fetchAll({}))?.getAllNewsletters
      : (await fetchOfRoom({ roomId: roomId ?? 0 }))?.getRoomNewsletters;
    return all?.find((one) => one.id === id) as Newsletter | undefined;
  };
}
