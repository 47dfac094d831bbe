import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { PlaceContext } from 'app/_helpers/unsavedWork/unsavedWork';
import { createContext, useContext, useEffect } from 'react';

/** The flush functions of a post's debounced inputs. */
export type PendingInputs = Set<() => void>;
export const PendingInputsContext = createContext<PendingInputs | null>(null);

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
    const { flush } = reportSoon;
    inputs?.add(flush);
    place.inputs.add(reportSoon);
    return () => {
      inputs?.delete(flush);
      place.inputs.delete(reportSoon);
      flush();
    };
  }, [inputs, place, reportSoon]);
  return reportSoon;
}
