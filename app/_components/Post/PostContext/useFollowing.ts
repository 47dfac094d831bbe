import { useState } from 'react';

/** State that goes its own way until the property it began with changes. */
export function useFollowing<T>(given: T) {
  const [value, setValue] = useState(given);
  const [last, setLast] = useState(given);
  if (last !== given) {
    setLast(given);
    setValue(given);
  }
  return [value, setValue] as const;
}
