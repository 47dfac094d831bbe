import { useContext, useEffect } from 'react';
import { useDebounce } from '../hooks/useDebounce';
import { PendingInputsContext } from './pendingInputs';
import { PlaceContext } from './places';

/**
 * Debounces an input's text. Pending text is flushed before the post is validated or published,
 * before the member is asked about unsaved work, and on unmount, so that the last keystrokes are
 * never lost.
 */
export function useDebouncedInput<Args extends unknown[]>(
  report: (...args: Args) => void,
  wait: number,
) {
  const inputs = useContext(PendingInputsContext);
  const place = useContext(PlaceContext);
  const reportSoon = useDebounce(report, wait);
  useEffect(() => {
    const all = new Set([inputs, place.inputs]);
    for (const each of all) each?.debounced.add(reportSoon);
    return () => {
      for (const each of all) each?.debounced.delete(reportSoon);
      reportSoon.flush();
    };
  }, [inputs, place, reportSoon]);
  return reportSoon;
}
