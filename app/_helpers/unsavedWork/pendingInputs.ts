import { createContext, useContext, useEffect } from 'react';
import { flushSync } from 'react-dom';
import type { RateLimited } from '../hooks/rateLimit';
import { useLatest } from '../hooks/useLatest';

/** What a form's inputs haven't reported yet. */
export class PendingInputs {
  readonly debounced = new Set<Pick<RateLimited<never>, 'flush' | 'isPending'>>();
  readonly unfinished = new Set<() => boolean>();

  /** `checksRequired` is off for a form that has rules of its own for what must be filled in. */
  constructor(readonly checksRequired = true) {}

  /** Makes the debounced inputs report their text. */
  flush() {
    for (const input of [...this.debounced]) input.flush();
  }

  /** The same, but each input renders its own changes, which others may build on. */
  settle() {
    for (const input of [...this.debounced]) if (input.isPending()) flushSync(input.flush);
  }

  /**
   * Call before sending the form. Returns false if an input needs the member; it says so itself.
   * Forms that use `useEditedRecord` get this from its `save`.
   */
  finish() {
    this.settle();
    let isFinished = true;
    // An input may reveal others. They join the set, and are asked too.
    for (const finish of this.unfinished) if (!flushSync(finish)) isFinished = false;
    return isFinished;
  }
}

/** The inputs of the form around a component. A dialog and the right drawer provide it. */
export const PendingInputsContext = createContext<PendingInputs | null>(null);

/** `finish` of the form around, for a dialog that sends what its pickers hold. */
export function useFinishInputs() {
  const inputs = useContext(PendingInputsContext);
  return () => inputs?.finish() ?? true;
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
