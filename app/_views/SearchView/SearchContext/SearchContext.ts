/*
 * Carries the search from the provider that holds it to the components below. Changes go in
 * through `dispatch`, and the search string and the results come back beside the state they belong
 * to. Without a provider, the defaults read as an untouched search with no results.
 */
import type { useSearchResults } from 'app/vantor/hooks/search/query/useSearchResults';
import { createContext, useContext } from 'react';
import { DEFAULT_INITIAL_STATE, type SearchAction, type SearchState } from './searchState';

/**
 * Taken from the hook's return type by a type-only import, so the two can't drift apart and
 * nothing is loaded at run time.
 */
type Search = ReturnType<typeof useSearchResults>;

export interface SearchContextValue
  extends Pick<Search, 'loading' | 'error' | 'hasMore' | 'loadingFetchMore' | 'refreshRows'> {
  state: SearchState;
  /** The search string of `state`. */
  searchValue: string;
  dispatch: (action: SearchAction) => void;
  /** Switches to the results, which runs the search. */
  onSearch: () => void;
  results: Search['data'];
  /** Whether `results`, or `error`, belong to the latest search. */
  isAnswered: boolean;
  fetchMore: () => Promise<unknown>;
  refetch: () => Promise<unknown>;
}

export const SearchContext = createContext<SearchContextValue>({
  state: DEFAULT_INITIAL_STATE,
  searchValue: '',
  dispatch: () => console.warn('The component must be enclosed in SearchContextProvider'),
  onSearch: () => {},
  results: undefined,
  isAnswered: false,
  loading: false,
  error: undefined,
  hasMore: false,
  loadingFetchMore: false,
  refreshRows: undefined,
  fetchMore: async () => {},
  refetch: async () => {},
});

export const useSearchContextState = () => useContext(SearchContext);
