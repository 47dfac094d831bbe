import { useHistory } from 'app/_helpers/history';
import { useState } from 'react';
import { encodedQuery } from './query';

/**
 * The query to seed a search field with: `search` as it was when the component came, its values
 * still form-encoded, and the address's query text of now.
 */
export function useHistorySearchParams() {
  const { location } = useHistory();
  const [search] = useState(() => encodedQuery(location));
  return { search, searchString: location.search };
}
