import { useHistory } from 'app/_helpers/history';
import { useMemo } from 'react';

/** The current URL's query parameters as strings; for a repeated name the last value wins. */
export function useQueryParams(): Record<string, string> {
  const { search } = useHistory().location;
  return useMemo(() => Object.fromEntries(new URLSearchParams(search)), [search]);
}
