import { ApolloLink } from '@apollo/client';
import { isQueryOperation, isSubscriptionOperation } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { defer, finalize, type Observable, of, switchMap } from 'rxjs';

/** One promise per unfinished mutation. */
const pending = new Set<Promise<void>>();
onSessionChange(() => pending.clear());
export const unfinishedMutations: ReadonlySet<Promise<void>> = pending;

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
 * Keeps a late response from bringing back what the member has changed meanwhile: a query is sent
 * again if a mutation has overtaken it. One with `afterMutations` in its context is held until the
 * mutations sent before it have ended, so that it includes them. A mutation that sets `isNotice`
 * only tells the server something, and counts for neither.
 */
export const afterMutationsLink = new ApolloLink((operation, forward) => {
  const { afterMutations, isNotice } = operation.getContext();
  if (isQueryOperation(operation.query)) {
    const ask = () => askUntilCurrent(() => forward(operation));
    return afterMutations ? defer(() => Promise.all(pending)).pipe(switchMap(ask)) : ask();
  }
  if (isNotice || isSubscriptionOperation(operation.query)) return forward(operation);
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
