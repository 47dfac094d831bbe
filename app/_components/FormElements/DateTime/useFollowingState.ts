import { useState } from 'react';

/** Local state that is reset to `source` whenever that changes. */
export function useFollowingState<T extends string | number | null>(source: T) {
  const [state, setState] = useState(source);
  const [prevSource, setPrevSource] = useState(source);
  if (prevSource !== source) {
    setPrevSource(source);
    setState(source);
  }
  return [state, setState] as const;
}
