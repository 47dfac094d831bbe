import { isRecord } from 'lib/isRecord';
import { useState } from 'react';
import { useLatest } from '../hooks/useLatest';
import { isEqual } from '../isEqual';
import { useKeptWork } from './keptWork';
import { useUnsavedWork } from './unsavedWork';

/**
 * Like `useState`, for what is typed or picked to be sent: new members, an invitation. The member is
 * asked before it is lost, and the end of the session keeps it under `name` for the next time that
 * the form opens.
 */
export function useUnsavedState<Value>(
  name: string,
  initial: Value,
  isUnsaved = (value: Value) => !isEqual(value, initial),
) {
  const kept = useKeptWork(name, { value: initial });
  const [value, setValue] = useState<Value>(() => {
    if (kept?.value === undefined) return initial;
    return isRecord(initial) ? { ...initial, ...kept.value } : kept.value;
  });
  const latest = useLatest(value);
  useUnsavedWork(isUnsaved(value), { keep: { name, read: () => ({ value: latest.current }) } });
  return [value, setValue] as const;
}
