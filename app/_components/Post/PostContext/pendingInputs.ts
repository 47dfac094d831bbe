import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { PlaceContext } from 'app/_helpers/unsavedWork/unsavedWork';
import { createContext, useContext, useEffect } from 'react';
import { flushSync } from 'react-dom';

/** What a form's inputs haven't reported yet. */
export class PendingInputs {
  readonly debounced = new Set<() => void>();
  readonly unfinished = new Set<() => boolean>();

  /** Makes the debounced inputs report their text. */
  flush() {
    for (const report of [...this.debounced]) report();
  }

  /**
   * Call before sending the form. Each input renders its own changes, which others may build on.
   * Returns false if one needs the member; it says so itself.
   */
  finish() {
    for (const report of [...this.debounced]) flushSync(report);
    return [...this.unfinished].map((finish) => flushSync(finish)).every(Boolean);
  }
}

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
    inputs?.debounced.add(flush);
    place.inputs.add(reportSoon);
    return () => {
      inputs?.debounced.delete(flush);
      place.inputs.delete(reportSoon);
      flush();
    };
  }, [inputs, place, reportSoon]);
  return reportSoon;
}

/** For an input that is edited in steps: sending the form first ends the last step. */
export function useFinishOnSave(
  /** Returns false to call the sending off. */
  finish: () => boolean,
) {
  const inputs = useContext(PendingInputsContext);
  const latest = useLatest(finish);
  useEffect(() => {
    const finishNow = () => latest.current();
    inputs?.unfinished.add(finishNow);
    return () => void inputs?.unfinished.delete(finishNow);
  }, [inputs, latest]);
}
