import { useCallback, useState } from 'react';

/** State that resets whenever its default value changes. */
export function useResettingState<T>(defaultValue: T) {
  const [state, setState] = useState({ of: defaultValue, value: defaultValue });
  const isOutdated = !Object.is(state.of, defaultValue);
  if (isOutdated) setState({ of: defaultValue, value: defaultValue });
  const setValue = useCallback((value: T) => setState({ of: defaultValue, value }), [defaultValue]);
  return [isOutdated ? defaultValue : state.value, setValue] as const;
}
