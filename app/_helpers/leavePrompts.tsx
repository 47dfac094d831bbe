import { useEffect, useId } from 'react';
import { type BlockerFunction, useBlocker } from 'react-router-dom';

/**
 * Asks a question and gives the answer later: true lets the member leave. The returned function takes
 * back a question that has no answer yet.
 */
export type ConfirmLeaving = (message: string, answer: (leave: boolean) => void) => () => void;

/** The questions that stand between the member and the next address, by who asks. */
const prompts = new Map<string, string>();

/** Asks before the shown address is left, while `when` holds. */
export function useLeavePrompt(message: string, when = true) {
  const id = useId();
  useEffect(() => {
    if (!when) return;
    prompts.set(id, message);
    return () => void prompts.delete(id);
  }, [id, message, when]);
}

/** Lets the next navigation pass unasked, for a sign-out that nobody is there to confirm. */
export const dropLeavePrompts = () => prompts.clear();

/** A screen that only rewrites its own query or fragment stays where it is. */
const isDeparture: BlockerFunction = ({ currentLocation, nextLocation, historyAction }) =>
  historyAction !== 'REPLACE' || nextLocation.pathname !== currentLocation.pathname;

const mustAsk: BlockerFunction = (navigation) => prompts.size > 0 && isDeparture(navigation);

/**
 * Holds each navigation until every prompt is answered, one after the other. The first refusal leaves
 * the member, and the address bar, where they were. The router allows one blocker, so all prompts
 * share this one.
 */
export function LeaveGuard({ confirm }: { confirm: ConfirmLeaving }) {
  const { state, proceed, reset, location } = useBlocker(mustAsk);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each held navigation is asked about once
  useEffect(() => {
    if (state !== 'blocked') return;
    let takeBack: (() => void) | undefined;
    const ask = ([message, ...others]: string[]) => {
      if (message === undefined) return proceed();
      takeBack = confirm(message, (leave) => (leave ? ask(others) : reset()));
    };
    ask([...prompts.values()]);
    // The member went on to yet another address, or the screen that asked is gone.
    return () => takeBack?.();
  }, [state, location]);
  return null;
}
