import { useCallback, useState } from 'react';

/** A value that goes back to its default whenever that default becomes another one. */
export function useResettingState<T>(defaultValue: T) {
  const [state, setState] = useState({ of: defaultValue, value: defaultValue });
  const isOutdated = !Object.is(state.of, defaultValue);
  if (isOutdated) setState({ of: defaultValue, value: defaultValue });
  const setValue = useCallback((value: T) => setState({ of: defaultValue, value }), [defaultValue]);
  return [isOutdated ? defaultValue : state.value, setValue] as const;
}
