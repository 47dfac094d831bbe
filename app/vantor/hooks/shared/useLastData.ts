import { useState } from 'react';

/** A response, or the last one that there was while the next page or filter loads. */
export function useLastData<Data>(data: Data | undefined) {
  const [last, setLast] = useState(data);
  if (data !== undefined && data !== last) setLast(data);
  return data ?? last;
}
