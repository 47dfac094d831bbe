import { useHistory } from 'app/_helpers/history';
import { useState } from 'react';
import { encodedQuery } from './query';

/**
 * For seeding a search field: `search` is the query at mount, with its values still form-encoded;
 * `searchString` is the current query string.
 */
export function useHistorySearchParams() {
  const { location } = useHistory();
  const [search] = useState(() => encodedQuery(location));
  return { search, searchString: location.search };
}
