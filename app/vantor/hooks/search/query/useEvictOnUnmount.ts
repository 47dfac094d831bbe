import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';

/** No event updates cached search results, so they only last while their screen is open. */
export function useEvictOnUnmount(fieldName: 'getSearchResults' | 'getKeywordSearchResults') {
  const { cache } = useApolloClient();
  useEffect(() => () => void cache.evict({ fieldName, broadcast: false }), [cache, fieldName]);
}
