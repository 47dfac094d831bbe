/*
 * Keeps the search state in a reducer and derives the rest on each render: the search string from
 * the state, and the search to run from that string.
 */
import { history } from 'app/_helpers/history';
import { useSearchResults } from 'app/vantor/hooks/search/query/useSearchResults';
import { useRunSearch } from 'app/vantor/hooks/search/useRunSearch';
import { type ReactNode, useReducer } from 'react';
import { SearchContext } from './SearchContext';
import { SearchActionType, SearchListView, searchReducer } from './searchState';
import { buildSearchString, openingSearch } from './searchString';

/** Holds the search, starting from the URL, and runs it while the results are shown. */
export function SearchContextProvider({ children }: { children: ReactNode }) {
  // The location is read once, on mounting; later changes of the URL don't reach the state through
  // this line.
  const [state, dispatch] = useReducer(searchReducer, history.location, openingSearch);
  const { getSearchResults, data: results, ...search } = useSearchResults();
  const searchValue = buildSearchString(state);
  const showsResults = state.viewType === SearchListView.results;

  const isAnswered = useRunSearch(getSearchResults, showsResults ? searchValue : undefined);

  // Only the view changes here. The next render then has a string to pass to `useRunSearch`, where
  // it passed undefined before.
  const onSearch = () =>
    dispatch({ type: SearchActionType.setListView, viewType: SearchListView.results });

  return (
    <SearchContext
      value={{ ...search, results, isAnswered, state, searchValue, dispatch, onSearch }}
    >
      {children}
    </SearchContext>
  );
}
