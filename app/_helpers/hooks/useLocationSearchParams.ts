import { useHistory } from 'app/_helpers/history';
import { useMemo } from 'react';
import { locationQuery } from './query';

/** The current address's query, parsed, and its text as it stands. */
export function useLocationSearchParams() {
  const { location } = useHistory();
  return useMemo(
    () => ({ search: locationQuery(location), searchString: location.search }),
    [location],
  );
}
