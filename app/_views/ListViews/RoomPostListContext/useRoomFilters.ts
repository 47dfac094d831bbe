import type { Query } from 'app/_helpers/hooks/query';
import { useUpdateSearchParams } from 'app/_helpers/hooks/useUpdateSearchParams';
import { useMemo, useState } from 'react';
import { filtersOf, NO_FILTERS, type RoomFilters } from './roomUrl';

/** The posts tab's filters. They follow the URL's query, and each change is written to it. */
export function useRoomFilters(query: Query, defaultFolder: string) {
  const [filters, setFilters] = useState(NO_FILTERS);
  const { update, clear } = useUpdateSearchParams();

  // Applied during render: an effect would first request the list with the previous filters.
  const [applied, setApplied] = useState<{ query: Query; defaultFolder: string }>();
  if (applied?.query !== query || applied.defaultFolder !== defaultFolder) {
    setApplied({ query, defaultFolder });
    setFilters({ ...filters, ...filtersOf(query, defaultFolder) });
  }

  return useMemo(() => {
    const change = (changes: Partial<RoomFilters>) =>
      setFilters((current) => ({ ...current, ...changes }));
    return {
      ...filters,
      onSearchValueChange(searchValue: string) {
        update({ key: 'q', value: searchValue });
        change({ searchValue });
      },
      onShowUnreadChange(showUnread: boolean) {
        update({ key: 'unread', value: showUnread ? '1' : '' });
        change({ showUnread });
      },
      onFolderValueChange(folderValue: string) {
        clear();
        update({ key: 'q', value: filters.searchValue });
        update({ key: 'folder', value: folderValue });
        change({ folderValue });
      },
    };
  }, [filters, update, clear]);
}
