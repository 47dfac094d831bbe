import { useKeywordSearch } from 'app/vantor/hooks/search/query/useKeywordSearch';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useState,
} from 'react';

type Search = Omit<ReturnType<typeof useKeywordSearch>, 'getKeywordSearchResults'>;

interface KeywordSearchState
  extends Pick<Search, 'data' | 'loading' | 'loadingFetchMore' | 'hasMore' | 'error'> {
  keyword: string;
  onKeywordChange: (text: string) => void;
  fetchMore: () => Promise<unknown>;
  refetch: () => Promise<unknown>;
}

const KeywordSearchContext = createContext<KeywordSearchState>({
  keyword: '',
  data: undefined,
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
  // Before the paint, so that the old results never show under the new keyword.
  useLayoutEffect(() => {
    void getKeywordSearchResults(keyword);
  }, [keyword, getKeywordSearchResults]);
  return (
    <KeywordSearchContext value={{ ...search, keyword, onKeywordChange }}>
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
