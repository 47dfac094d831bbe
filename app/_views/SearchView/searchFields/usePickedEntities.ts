import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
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

/** Looks up the members of a filter that came from the URL. Does nothing without `userIds`. */
export function useRestoreMembers(userIds: string, onFound: (members: SearchEntity[]) => void) {
  const { getUsers } = useUsersByIds();
  const report = useEffectEvent(onFound);
  useEffect(() => {
    if (!userIds) return;
    let isLatest = true;
    getUsers({ userIds }).then(
      (data) => isLatest && report(data?.getUsersInfoByIds ?? []),
      // The filter still applies; only the names are missing.
      () => {},
    );
    return () => {
      isLatest = false;
    };
  }, [userIds, getUsers]);
}
