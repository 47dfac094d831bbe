import { useLazyRoom } from 'app/vantor/hooks/rooms/query/useLazyRoom';
import { useFindRow } from 'app/vantor/hooks/search/query/useFindRow';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchDataEntity, getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { useUsersByIds } from 'app/vantor/hooks/user/query/useUsersByIds';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSearchContextState } from '../SearchContext/SearchContext';
import { SearchActionType } from '../SearchContext/searchState';
import { toUserIds, valuesOf } from './filterValues';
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

/** What a filter's picker offers: members, rooms or the rows of a data set. */
export interface PickSource {
  type: 'user' | 'room' | 'dataSet';
  dataSetId?: unknown;
}

/**
 * Looks up what a filter from the URL names, and returns whether that is still going on. Does nothing
 * without a `value`.
 */
export function useRestorePicks(
  { type, dataSetId }: PickSource,
  value: string,
  onFound: (picked: SearchEntity[]) => void,
) {
  const { getUsers } = useUsersByIds();
  const { getRoom } = useLazyRoom();
  const findRow = useFindRow();
  const report = useEffectEvent(onFound);
  const [lookedUp, setLookedUp] = useState('');
  useEffect(() => {
    if (!value) return;
    let isLatest = true;
    const ids = toUserIds(value);
    const findMembers = async () => (await getUsers({ userIds: ids }))?.getUsersInfoByIds ?? [];
    async function findRooms() {
      // One may have been deleted, or closed to the member.
      const find = (roomId: string) => getRoom({ roomId }).catch(markHandled);
      const found = await Promise.all(ids.split(',').map(find));
      return found.flatMap((data) => (data ? getSearchRoomEntity(data.getRoom) : []));
    }
    const findRows = () =>
      Promise.all(
        valuesOf(value).map(async (one) => {
          // It may have been removed from the data set, but the filter still applies.
          const row = await findRow(dataSetId, one);
          return row ?? getSearchDataEntity({ name: one, value: one });
        }),
      );
    const find = { user: findMembers, room: findRooms, dataSet: findRows }[type];
    find()
      // If it fails, the filter still applies; only the names are missing.
      .then((picked) => isLatest && report(picked), markHandled)
      .finally(() => isLatest && setLookedUp(value));
    return () => {
      isLatest = false;
    };
  }, [type, dataSetId, value, getUsers, getRoom, findRow]);
  return value !== lookedUp && value !== '';
}
