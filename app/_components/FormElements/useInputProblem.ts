import { afterPress } from 'app/_helpers/afterPress';
import { PendingInputsContext, useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { type RefObject, useContext, useEffect, useEffectEvent, useState } from 'react';
import type { ControlProps } from './withWrapper';

/**
 * For an input that may show what it can't report. Until that is corrected its form can't be sent, and
 * `onError` gets the reason once the input has been left, or is to be sent. Returns its `onBlur`, and
 * whether it is to be called wrong yet.
 */
export function useInputProblem(
  /** Empty if all is well. */
  problem: string,
  input: RefObject<HTMLInputElement | HTMLTextAreaElement | null>,
  onError?: ControlProps['onError'],
) {
  // What was wrong before the input was closed and opened again has been told.
  const [isTold, setTold] = useState(problem !== '');
  if (isTold && !problem) setTold(false);
  useFinishOnSave(() => {
    if (!problem) return true;
    setTold(true);
    return input.current;
  });
  useEffect(() => {
    // An HTML form asks the input itself.
    const element = input.current;
    element?.setCustomValidity(problem);
    return () => element?.setCustomValidity('');
  }, [problem, input]);

  const form = useContext(PendingInputsContext);
  const isRefused = problem !== '';
  useEffect(() => (isRefused ? form?.refuse() : undefined), [isRefused, form]);

  const message = isTold ? problem : '';
  const report = useEffectEvent(() => onError?.(message ? { message } : null));
  useEffect(() => {
    if (!message) return;
    report();
    return () => report();
  }, [message]);
  const leave = () => afterPress(() => setTold(problem !== ''));
  return { leave, isWrong: message !== '' };
}
