import { createContext, useContext, useEffect, useSyncExternalStore } from 'react';
import { flushSync } from 'react-dom';
import type { RateLimited } from '../hooks/rateLimit';
import { useLatest } from '../hooks/useLatest';
import { showProblem } from '../showProblem';

/**
 * True lets the form be sent. False calls that off, and the input tells the member why; an element does
 * too, and takes the member to the field in it.
 */
type Finished = boolean | Element | null;

/** What a form's inputs haven't reported yet. */
export class PendingInputs {
  readonly debounced = new Set<
    Pick<RateLimited<never>, 'flush'> & { isPending: (goesOn: boolean) => boolean }
  >();
  readonly unfinished = new Set<() => Finished>();
  /** How many inputs show what they can't report, so that the form's fields know nothing of it. */
  private refusedCount = 0;
  private readonly listeners = new Set<() => void>();
  private shown?: Element;

  /** `checksRequired` is off for a form that has rules of its own for what must be filled in. */
  constructor(readonly checksRequired = true) {}

  /** Makes the debounced inputs report their text. */
  flush() {
    for (const input of [...this.debounced]) input.flush();
  }

  /**
   * The same, but each input renders its own changes, which others may build on. If the member `goesOn`
   * typing, pickers keep the text that isn't confirmed yet.
   */
  settle(goesOn = false) {
    for (const input of [...this.debounced]) if (input.isPending(goesOn)) flushSync(input.flush);
  }

  /** Returns a function for when the input has been corrected, or is gone. */
  refuse() {
    const change = (difference: number) => {
      this.refusedCount += difference;
      for (const listener of this.listeners) listener();
    };
    change(1);
    return () => change(-1);
  }

  hasRefused = () => this.refusedCount > 0;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /**
   * Call before sending the form. Returns false if an input needs the member; it says so itself.
   * Forms that use `useEditedRecord` get this from its `save`.
   */
  finish() {
    this.settle();
    this.shown = undefined;
    let isFinished = true;
    // An input may reveal others. They join the set, and are asked too.
    for (const finish of this.unfinished) {
      const finished = flushSync(finish);
      if (finished === true) continue;
      if (finished) this.show(finished);
      isFinished = false;
    }
    return isFinished;
  }

  /** Takes the member to a field that holds up the form. Of several, the topmost counts. */
  show(field: Element) {
    const position = this.shown?.compareDocumentPosition(field) ?? 0;
    // A group of fields comes after the one in it.
    if (position & (Node.DOCUMENT_POSITION_FOLLOWING | Node.DOCUMENT_POSITION_CONTAINS)) return;
    this.shown = field;
    showProblem(field);
  }
}

/** The inputs of the form around a component. A dialog and the right drawer provide it. */
export const PendingInputsContext = createContext<PendingInputs | null>(null);

const NO_INPUTS = new PendingInputs();

/** Whether an input of the form shows what it can't report: unsaved work that isn't in any field. */
export function useHasRefusedInput(inputs: PendingInputs | null) {
  const { subscribe, hasRefused } = inputs ?? NO_INPUTS;
  return useSyncExternalStore(subscribe, hasRefused);
}

/** `finish` of the form around, for a dialog that sends what its pickers hold. */
export function useFinishInputs() {
  const inputs = useContext(PendingInputsContext);
  return () => inputs?.finish() ?? true;
}

/** For an input that is edited in steps: sending the form first ends the last step. */
export function useFinishOnSave(finish: () => Finished) {
  const inputs = useContext(PendingInputsContext);
  const latest = useLatest(finish);
  useEffect(() => {
    const finishNow = () => latest.current();
    inputs?.unfinished.add(finishNow);
    return () => void inputs?.unfinished.delete(finishNow);
  }, [inputs, latest]);
}
