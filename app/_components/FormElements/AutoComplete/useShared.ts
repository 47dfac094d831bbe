import { useEffect, useState } from 'react';

/** An external store for `useSyncExternalStore`. */
export interface Shared<Value> {
  get: () => Value;
  set: (value: Value) => void;
  subscribe: (onChange: () => void) => () => void;
}

export function createShared<Value>(initial: Value): Shared<Value> {
  let current = initial;
  const listeners = new Set<() => void>();
  return {
    get: () => current,
    set: (value) => {
      current = value;
      for (const listener of listeners) listener();
    },
    subscribe: (onChange) => {
      listeners.add(onChange);
      return () => void listeners.delete(onChange);
    },
  };
}

/**
 * Exposes a value as an external store, so that a dialog can subscribe to its opener's state.
 * Dialogs render elsewhere in the tree, and their props are fixed when they open.
 * They get it a render late: too late for a text field, which needs a store of its own.
 */
export function useShared<Value>(value: Value): Shared<Value> {
  const [shared] = useState(() => createShared(value));
  useEffect(() => shared.set(value), [shared, value]);
  return shared;
}
