import { ApolloLink } from '@apollo/client';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { defer, finalize, type Observable, switchMap } from 'rxjs';

/** By key: resolves once every operation queued so far has ended. */
const queues = new Map<string, Promise<unknown>>();
// Nobody waits for a request of the session before.
onSessionChange(() => queues.clear());

/**
 * The context of a mutation that sets a value, however often it arrives. If its answer was lost, it is
 * sent again before any later one with this key.
 */
export const setting = (queueKey: string) => ({ queueKey, isRepeatable: true, expires: true });

/** The `queueKey`, and the records that the variables name: `userId` and `groupId`, for instance. */
function keysOf(operation: ApolloLink.Operation): string[] {
  const { queueKey, answerIfGone } = operation.getContext();
  if (!queueKey && !answerIfGone) return [];
  const { input, ...variables } = operation.variables;
  const ids = Object.entries({ ...variables, ...input }).filter(
    ([name, id]) => name.endsWith('Id') && ['number', 'string'].includes(typeof id),
  );
  return [queueKey, ...ids.map(([name, id]) => `${name}=${id}`)].filter(Boolean);
}

/** Starts once everything that was queued before under one of these keys has ended. */
export const inTurn = <Result>(keys: string[], start: () => Observable<Result>) =>
  defer(() => {
    const earlier = Promise.all(keys.map((key) => queues.get(key)));
    let end = () => {};
    const ended = new Promise<void>((resolve) => {
      end = resolve;
    });
    const queue = earlier.then(() => ended);
    for (const key of keys) queues.set(key, queue);
    void queue.then(() => {
      for (const key of keys) if (queues.get(key) === queue) queues.delete(key);
    });
    return defer(() => earlier).pipe(switchMap(start), finalize(end));
  });

/**
 * Sends deletions and operations with a `queueKey` in their context one after the other if they share
 * that key or name the same record. So the server ends on the member's last choice, and its last
 * response, which may hold the whole record, has it all. Optimistic updates still show at once.
 */
export const queueLink = new ApolloLink((operation, forward) => {
  const keys = keysOf(operation);
  return keys.length ? inTurn(keys, () => forward(operation)) : forward(operation);
});
