import { useHistory } from 'app/_helpers/history';
import { useMemo } from 'react';
import { locationQuery } from './query';

/** The current URL's query, both parsed and as the raw string. */
export function useLocationSearchParams() {
  const { location } = useHistory();
  return useMemo(
    () => ({ search: locationQuery(location), searchString: location.search }),
    [location],
  );
}
