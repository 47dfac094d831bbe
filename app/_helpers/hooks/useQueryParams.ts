import { useHistory } from 'app/_helpers/history';
import { useMemo } from 'react';

/** The current address's query as plain texts; of a repeated name the last value. */
export function useQueryParams(): Record<string, string> {
  const { search } = useHistory().location;
  return useMemo(() => Object.fromEntries(new URLSearchParams(search)), [search]);
}
