import { ApolloLink } from '@apollo/client';
import { defer, finalize, switchMap } from 'rxjs';

/** Per `queueKey`: resolves once every operation queued so far has ended. */
const queues = new Map<string, Promise<unknown>>();

/**
 * The context of a mutation that sets a value, however often it arrives. If its answer was lost, it is
 * sent again before any later one with this key.
 */
export const setting = (queueKey: string) => ({ queueKey, isRepeatable: true, expires: true });

/**
 * Sends operations with the same `queueKey` in their context one after the other, so that the
 * server ends on the member's last choice. Optimistic updates still show at once.
 */
export const queueLink = new ApolloLink((operation, forward) => {
  const { queueKey } = operation.getContext();
  if (typeof queueKey !== 'string') return forward(operation);
  return defer(() => {
    const earlier = queues.get(queueKey) ?? Promise.resolve();
    let end = () => {};
    const ended = new Promise<void>((resolve) => {
      end = resolve;
    });
    const queue = earlier.then(() => ended);
    queues.set(queueKey, queue);
    void queue.then(() => queues.get(queueKey) === queue && queues.delete(queueKey));
    return defer(() => earlier).pipe(
      switchMap(() => forward(operation)),
      finalize(end),
    );
  });
});
