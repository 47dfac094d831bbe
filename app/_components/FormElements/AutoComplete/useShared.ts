import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect, useState } from 'react';

export interface Shared<Value> {
  get: () => Value;
  subscribe: (onChange: () => void) => () => void;
}

/**
 * Exposes a value as an external store, so that a dialog can subscribe to its opener's state.
 * Dialogs render elsewhere in the tree, and their props are fixed when they open.
 */
export function useShared<Value>(value: Value): Shared<Value> {
  const latest = useLatest(value);
  const [listeners] = useState(() => new Set<() => void>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: notify on every new value
  useEffect(() => {
    for (const listener of listeners) listener();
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
