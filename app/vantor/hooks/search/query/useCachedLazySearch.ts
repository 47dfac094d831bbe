import { useMemo } from 'react';
import { withLocalResults } from '../withLocalResults';
import { readEntities, type SearchScope, useLazySearch } from './useLazySearch';

/** Search for menus that ask at every keystroke. Small result sets are filtered locally. */
export function useCachedLazySearch({ roomId, type }: Pick<SearchScope, 'roomId' | 'type'>) {
  const { search } = useLazySearch({ roomId, type });
  // `search` changes with the room and the type, which drops the kept results.
  const cachedSearch = useMemo(
    () =>
      withLocalResults(async (text) => readEntities((await search(text))?.searchWithPagination)),
    [search],
  );
  return { cachedSearch };
}
