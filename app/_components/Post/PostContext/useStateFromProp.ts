import { useState } from 'react';

/** Local state that starts from a prop and resets whenever that prop changes. */
export function useStateFromProp<T>(prop: T) {
  const [value, setValue] = useState(prop);
  const [last, setLast] = useState(prop);
  if (last !== prop) {
    setLast(prop);
    setValue(prop);
  }
  return [value, setValue] as const;
}
