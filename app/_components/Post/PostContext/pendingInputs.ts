import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { createContext, useContext, useEffect } from 'react';

/** Inputs whose text may still be on its way into the post; each function hands it over now. */
export type PendingInputs = Set<() => void>;
export const PendingInputsContext = createContext<PendingInputs | null>(null);

/**
 * Reports a text once its writer pauses. Whoever validates, publishes or leaves the post has it handed
 * over before, so that the last words are never missing.
 */
export function useTypedText(report: (text: string) => void, wait: number) {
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
