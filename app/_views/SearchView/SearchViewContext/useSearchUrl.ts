import { history, useHistory } from 'app/_helpers/history';
import { routes } from 'app/navigation/routes';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSearchContextState } from '../SearchContext/SearchContext';
import type { SearchState } from '../SearchContext/searchState';
import { isReset, readSearch, resetSearch } from '../SearchContext/searchString';

/**
 * Keeps the search string in the URL. Calls `onNavigate` when a link or Back brings another search
 * to the open screen, such as a hashtag in the post beside the results.
 */
export function useSearchUrl(onNavigate: (state: SearchState) => void) {
  const { state, searchValue } = useSearchContextState();
  const { location } = useHistory();
  const navigate = useEffectEvent(onNavigate);
  const seen = useRef({ entry: history.entryNumber, location, written: '' });

  useEffect(() => {
    const previous = seen.current;
    const entry = history.entryNumber;
    // Our own writes replace the entry, so a different one means that someone else navigated.
    const hasNavigated = entry !== previous.entry;
    const { key, pathname } = history.location;
    // Wait for a navigation that hasn't rendered yet: it may lead to another screen.
    if (key !== location.key && (hasNavigated || pathname !== location.pathname)) return;
    seen.current = { entry, location, written: hasNavigated ? '' : previous.written };

    if (hasNavigated) {
      // Links that open or close a result copy the query without the fragment, or drop both.
      const isSameSearch =
        location.search === previous.location.search &&
        [previous.location.hash, ''].includes(location.hash);
      const opensResult = location.pathname !== routes.search && !history.isPop;
      const next = isReset(location)
        ? resetSearch(state, location)
        : !isSameSearch && !opensResult && readSearch(location);
      if (next) return navigate(next);
    }

    const url = `${location.pathname}?${searchValue}`;
    if (url === seen.current.written) return;
    seen.current.written = url;
    void history.replace(url);
  }, [location, state, searchValue]);
}
