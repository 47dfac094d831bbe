import { ApolloLink } from '@apollo/client';
import { isMutationOperation } from '@apollo/client/utilities';
import { defer, finalize, type Observable, of, switchMap } from 'rxjs';

/** One promise per unfinished mutation. */
const pending = new Set<Promise<void>>();
let endedCount = 0;

/** On a slow line, a draft's autosaves could overtake a query for as long as somebody types. */
const MAX_REQUESTS = 3;

/** Asks again if a mutation has ended before the response came, which may not include it. */
const askUntilCurrent = (
  send: () => Observable<ApolloLink.Result>,
  left = MAX_REQUESTS,
): Observable<ApolloLink.Result> =>
  defer(() => {
    const before = endedCount;
    return send().pipe(
      switchMap((result) =>
        endedCount === before || left === 1 ? of(result) : askUntilCurrent(send, left - 1),
      ),
    );
  });

/**
 * Holds a query with `afterMutations` in its context until the mutations sent before it have ended.
 * Otherwise it could overtake them, and miss a change that the member has just made. A query with
 * `resendIfOvertaken` is sent at once, and again if a mutation has overtaken it: the member could
 * change what they saw meanwhile, and the response would bring the old state back.
 */
export const afterMutationsLink = new ApolloLink((operation, forward) => {
  const { afterMutations, resendIfOvertaken } = operation.getContext();
  const ask = () =>
    resendIfOvertaken ? askUntilCurrent(() => forward(operation)) : forward(operation);
  if (afterMutations) return defer(() => Promise.all(pending)).pipe(switchMap(ask));
  if (!isMutationOperation(operation.query)) return ask();
  return defer(() => {
    let end = () => {};
    const ended = new Promise<void>((resolve) => {
      end = resolve;
    });
    pending.add(ended);
    return forward(operation).pipe(
      finalize(() => {
        pending.delete(ended);
        endedCount += 1;
        end();
      }),
    );
  });
});
