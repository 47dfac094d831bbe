import { GET_ALL_NEWSLETTERS } from 'app/vantor/gql/src/newsletters/query/getAllNewsletters';
import { GET_ROOM_NEWSLETTERS } from 'app/vantor/gql/src/newsletters/query/getRoomNewsletters';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import type { Newsletter } from '../Newsletter';

/** Returns a function that fetches the newsletter. Owners of a room may only read that room's. */
export function useLatestNewsletter(newsletter: Newsletter | undefined) {
  const { isAppAdmin } = useGetMyUserAdminLevel();
  const fetchAll = useFetchLatest(GET_ALL_NEWSLETTERS);
  const fetchOfRoom = useFetchLatest(GET_ROOM_NEWSLETTERS);
  return async () => {
    const [room] = newsletter?.roomAssociated ?? [];
    if (!newsletter || !(isAppAdmin || room)) return undefined;
    const all = isAppAdmin
      ? (await fetchAll({}))?.getAllNewsletters
      : (await fetchOfRoom({ roomId: room?.id ?? 0 }))?.getRoomNewsletters;
    return all?.find(({ id }) => id === newsletter.id) as Newsletter | undefined;
  };
}
