import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { createContext, useContext, useEffect } from 'react';

/** The flush functions of a post's debounced inputs. */
export type PendingInputs = Set<() => void>;
export const PendingInputsContext = createContext<PendingInputs | null>(null);

/**
 * Debounces an input's text. Pending text is flushed before the post is validated or published,
 * and on unmount, so that the last keystrokes are never lost.
 */
export function useDebouncedInput<Args extends unknown[]>(
  report: (...args: Args) => void,
  wait: number,
) {
  const inputs = useContext(PendingInputsContext);
  const reportSoon = useDebounce(report, wait);
  useEffect(() => {
    const { flush } = reportSoon;
    inputs?.add(flush);
    return () => {
      inputs?.delete(flush);
      flush();
    };
  }, [inputs, reportSoon]);
  return reportSoon;
}
