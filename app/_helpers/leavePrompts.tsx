import { useEffect, useId } from 'react';
import { type BlockerFunction, useBlocker } from 'react-router-dom';

/**
 * Shows a confirmation and calls back with the member's choice: true to leave. Returns a function
 * that dismisses the confirmation if it is still open.
 */
export type ConfirmLeaving = (message: string, onChoice: (leave: boolean) => void) => () => void;

/** The messages to confirm before the next navigation, by id of the registering component. */
const prompts = new Map<string, string>();

/** Prompts for confirmation before navigating away, while `when` is true. */
export function useLeavePrompt(message: string, when = true) {
  const id = useId();
  useEffect(() => {
    if (!when) return;
    prompts.set(id, message);
    return () => void prompts.delete(id);
  }, [id, message, when]);
}

/** Lets the next navigation through without prompts, for an automatic sign-out. */
export const dropLeavePrompts = () => prompts.clear();

/** Replacing only the query or hash doesn't count as leaving. */
const isDeparture: BlockerFunction = ({ currentLocation, nextLocation, historyAction }) =>
  historyAction !== 'REPLACE' || nextLocation.pathname !== currentLocation.pathname;

const shouldBlock: BlockerFunction = (navigation) => prompts.size > 0 && isDeparture(navigation);

/**
 * Blocks each navigation until every prompt is confirmed, one after the other. The first "no"
 * cancels it and restores the URL. The router allows only one blocker, so all prompts share it.
 */
export function LeaveGuard({ confirm }: { confirm: ConfirmLeaving }) {
  const { state, proceed, reset, location } = useBlocker(shouldBlock);
  // biome-ignore lint/correctness/useExhaustiveDependencies: prompt once per blocked navigation
  useEffect(() => {
    if (state !== 'blocked') return;
    let dismiss: (() => void) | undefined;
    const promptNext = ([message, ...others]: string[]) => {
      if (message === undefined) return proceed();
      dismiss = confirm(message, (leave) => (leave ? promptNext(others) : reset()));
    };
    promptNext([...prompts.values()]);
    // Another navigation has superseded this one, or the guard has unmounted.
    return () => dismiss?.();
  }, [state, location]);
  return null;
}
