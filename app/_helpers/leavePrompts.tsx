import { useEffect, useId } from 'react';
import { type BlockerFunction, useBlocker } from 'react-router-dom';

/**
 * Shows a confirmation and calls back with the member's choice: true to leave. Returns a function
 * that dismisses the confirmation if it is still open.
 */
export type ConfirmLeaving = (message: string, onChoice: (leave: boolean) => void) => () => void;

interface Prompt {
  message: string;
  /** URLs below this path keep the screen open, so they don't need a confirmation. */
  within?: string;
}

/** What to confirm before the next navigation, by id of the registering component. */
const prompts = new Map<string, Prompt>();

/** Prompts for confirmation before navigating away, while `when` is true. */
export function useLeavePrompt(message: string, when = true, within?: string) {
  const id = useId();
  useEffect(() => {
    if (!when) return;
    prompts.set(id, { message, within });
    return () => void prompts.delete(id);
  }, [id, message, when, within]);
}

/** Each message once, however many forms it stands for. */
function messagesBefore(pathname: string): string[] {
  const asking = [...prompts.values()].filter(
    ({ within }) => !within || !`${pathname}/`.startsWith(`${within}/`),
  );
  return [...new Set(asking.map(({ message }) => message))];
}

/** Lets the next navigation through without prompts, for an automatic sign-out. */
export const dropLeavePrompts = () => prompts.clear();

/** Replacing only the query or hash doesn't count as leaving. */
const isDeparture: BlockerFunction = ({ currentLocation, nextLocation, historyAction }) =>
  historyAction !== 'REPLACE' || nextLocation.pathname !== currentLocation.pathname;

const shouldBlock: BlockerFunction = (navigation) =>
  isDeparture(navigation) && messagesBefore(navigation.nextLocation.pathname).length > 0;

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
    promptNext(messagesBefore(location.pathname));
    // Another navigation has superseded this one, or the guard has unmounted.
    return () => dismiss?.();
  }, [state, location]);
  return null;
}
