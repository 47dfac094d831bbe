import { useState } from 'react';

type Setters<State> = { [Field in keyof State]: (value: State[Field]) => void };

/** A dashboard's filters, and a stable setter for each: `set.searchValue('text')`. */
export function useDashboardState<State extends object>(initial: State) {
  const [state, setState] = useState(initial);
  const [set] = useState(() => {
    const setterOf = (field: string) => (value: unknown) =>
      setState((current) => ({ ...current, [field]: value }));
    const setters = Object.keys(initial).map((field) => [field, setterOf(field)]);
    return Object.fromEntries(setters) as Setters<State>;
  });
  return [state, set] as const;
}
