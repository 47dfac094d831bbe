import { useKeywordSearch } from 'app/vantor/hooks/search/query/useKeywordSearch';
import { useRunSearch } from 'app/vantor/hooks/search/useRunSearch';
import { type ComponentType, createContext, type ReactNode, useContext, useState } from 'react';

type Search = Omit<ReturnType<typeof useKeywordSearch>, 'getKeywordSearchResults'>;

interface KeywordSearchState
  extends Pick<Search, 'data' | 'loading' | 'loadingFetchMore' | 'hasMore' | 'error'> {
  keyword: string;
  /** Whether `data`, or `error`, belong to the latest keyword. */
  isAnswered: boolean;
  onKeywordChange: (text: string) => void;
  fetchMore: () => Promise<unknown>;
  refetch: () => Promise<unknown>;
}

const KeywordSearchContext = createContext<KeywordSearchState>({
  keyword: '',
  data: undefined,
  isAnswered: false,
  loading: false,
  loadingFetchMore: false,
  hasMore: false,
  error: undefined,
  onKeywordChange: () => {},
  fetchMore: async () => {},
  refetch: async () => {},
});

/** Holds a keyword and searches for it whenever it changes. */
function KeywordSearchContextProvider({ children }: { children: ReactNode }) {
  const [keyword, onKeywordChange] = useState('');
  const { getKeywordSearchResults, ...search } = useKeywordSearch();
  const isAnswered = useRunSearch(getKeywordSearchResults, keyword);
  return (
    <KeywordSearchContext value={{ ...search, isAnswered, keyword, onKeywordChange }}>
      {children}
    </KeywordSearchContext>
  );
}

export const useKeywordSearchContext = () => useContext(KeywordSearchContext);

export function withKeywordSearchContextProvider<Props extends object>(
  Component: ComponentType<Props>,
) {
  return (props: Props) => (
    <KeywordSearchContextProvider>
      <Component {...props} />
    </KeywordSearchContextProvider>
  );
}
