import { useLayoutEffect, useState } from 'react';

/**
 * Runs a search whenever its value changes, unless that is undefined. Returns whether the latest one
 * has been answered.
 */
export function useRunSearch(run: (value: string) => Promise<void>, value: string | undefined) {
  const [answered, setAnswered] = useState<string>();
  // Before the paint, so that neither old results nor "no results" show under the new value.
  useLayoutEffect(() => {
    if (value !== undefined) void run(value).then(() => setAnswered(value));
  }, [run, value]);
  return value !== undefined && answered === value;
}
