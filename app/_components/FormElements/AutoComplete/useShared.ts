import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect, useState } from 'react';

export interface Shared<Value> {
  get: () => Value;
  subscribe: (onChange: () => void) => () => void;
}

/**
 * Lets a dialog follow a value of the component that has opened it. What a dialog is opened with is
 * fixed, and the dialog is drawn elsewhere.
 */
export function useShared<Value>(value: Value): Shared<Value> {
  const latest = useLatest(value);
  const [listeners] = useState(() => new Set<() => void>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new value is told
  useEffect(() => {
    for (const tell of listeners) tell();
  }, [listeners, value]);

  const [shared] = useState(() => ({
    get: () => latest.current,
    subscribe: (onChange: () => void) => {
      listeners.add(onChange);
      return () => {
        listeners.delete(onChange);
      };
    },
  }));
  return shared;
}
