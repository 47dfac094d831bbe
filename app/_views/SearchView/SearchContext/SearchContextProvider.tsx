import { history } from 'app/_helpers/history';
import { useSearchResults } from 'app/vantor/hooks/search/query/useSearchResults';
import { type ReactNode, useLayoutEffect, useReducer } from 'react';
import { SearchContext } from './SearchContext';
import { SearchActionType, SearchListView, searchReducer } from './searchState';
import { buildSearchString, openingSearch } from './searchString';

/** Holds the search, starting from the URL, and runs it while the results are shown. */
export function SearchContextProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(searchReducer, history.location, openingSearch);
  const { getSearchResults, data: results, ...search } = useSearchResults();
  const searchValue = buildSearchString(state);
  const showsResults = state.viewType === SearchListView.results;

  // A layout effect, so that "no results" doesn't flash before the request starts.
  useLayoutEffect(() => {
    if (showsResults) void getSearchResults(searchValue);
  }, [showsResults, searchValue, getSearchResults]);

  const onSearch = () =>
    dispatch({ type: SearchActionType.setListView, viewType: SearchListView.results });

  return (
    <SearchContext value={{ ...search, results, state, searchValue, dispatch, onSearch }}>
      {children}
    </SearchContext>
  );
}
