import { useLazyRoom } from 'app/vantor/hooks/rooms/query/useLazyRoom';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useUsersByIds } from 'app/vantor/hooks/user/query/useUsersByIds';
import { useEffect, useEffectEvent } from 'react';
import { useSearchContextState } from '../SearchContext/SearchContext';
import { SearchActionType } from '../SearchContext/searchState';
import type { SearchFieldProps } from './SearchFieldProps';

const NONE: SearchEntity[] = [];

/** What a filter's picker shows. It is empty once the filter's chip has been removed. */
export function usePickedEntities(
  name: string,
  { activeFields, extraFieldProps }: Pick<SearchFieldProps, 'activeFields' | 'extraFieldProps'>,
) {
  const { dispatch } = useSearchContextState();
  const setPicked = (picked: SearchEntity[]) =>
    dispatch({ type: SearchActionType.setExtraFieldProps, extraFieldProps: { [name]: picked } });
  return [activeFields.get(name) ? (extraFieldProps[name] ?? NONE) : NONE, setPicked] as const;
}

/**
 * Looks up the members or rooms of a filter that came from the URL. Does nothing without `ids`, which
 * are joined by commas.
 */
export function useRestorePicks(
  type: 'user' | 'room',
  ids: string,
  onFound: (picked: SearchEntity[]) => void,
) {
  const { getUsers } = useUsersByIds();
  const { getRoom } = useLazyRoom();
  const report = useEffectEvent(onFound);
  useEffect(() => {
    if (!ids) return;
    let isLatest = true;
    const findMembers = async () => (await getUsers({ userIds: ids }))?.getUsersInfoByIds ?? [];
    async function findRooms() {
      // One may have been deleted, or closed to the member.
      const find = (roomId: string) => getRoom({ roomId }).catch(markHandled);
      const found = await Promise.all(ids.split(',').map(find));
      return found.flatMap((data) => (data ? getSearchRoomEntity(data.getRoom) : []));
    }
    (type === 'user' ? findMembers() : findRooms()).then(
      (picked) => isLatest && report(picked),
      // The filter still applies; only the names are missing.
      markHandled,
    );
    return () => {
      isLatest = false;
    };
  }, [type, ids, getUsers, getRoom]);
}
