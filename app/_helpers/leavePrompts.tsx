import { useEffect, useId } from 'react';
import { useBlocker } from 'react-router-dom';

/** Asks a question and gives the answer later: true lets the member leave. */
export type ConfirmLeaving = (message: string, answer: (leave: boolean) => void) => void;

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

/** Puts one question after the other; the first refusal ends it. */
async function askAll(confirm: ConfirmLeaving) {
  for (const message of [...prompts.values()]) {
    const leave = await new Promise<boolean>((answer) => confirm(message, answer));
    if (!leave) return false;
  }
  return true;
}

/**
 * Holds each navigation until every prompt is answered. A refusal leaves the member, and the address
 * bar, where they were. The router allows one blocker, so all prompts share this one.
 */
export function LeaveGuard({ confirm }: { confirm: ConfirmLeaving }) {
  const blocker = useBlocker(() => prompts.size > 0);
  const { state, proceed, reset, location } = blocker;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each held navigation is asked about once
  useEffect(() => {
    if (state !== 'blocked') return;
    let superseded = false;
    askAll(confirm).then((leave) => {
      if (!superseded) (leave ? proceed : reset)();
    });
    return () => {
      superseded = true;
    };
  }, [state, location]);
  return null;
}
