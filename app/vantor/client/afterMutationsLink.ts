import { type ApolloClient, ApolloLink } from '@apollo/client';
import { isQueryOperation, isSubscriptionOperation } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { defer, finalize, type Observable, of, switchMap, tap } from 'rxjs';
import { followEvents, noteEvent } from './lateAnswers';

/** One promise per unfinished mutation. */
const pending = new Set<Promise<void>>();
onSessionChange(() => pending.clear());
export const unfinishedMutations: ReadonlySet<Promise<void>> = pending;

let endedCount = 0;

/** On a slow line, a draft's autosaves could overtake a query for as long as somebody types. */
const MAX_REQUESTS = 3;

/** Milliseconds. */
const PAUSE = 500;

/**
 * Asks again for what is on screen of these records, whose late version has just reached the cache. If
 * their events go on, as when thousands answer an invitation, the next one brings the newest version.
 */
function refetchRecords(client: ApolloClient, ids: string[]) {
  if (ids.length === 0) return;
  const events = followEvents(client.cache);
  setTimeout(() => {
    events.end();
    const updateCache = () => {
      for (const id of ids.filter((id) => !events.hasBrought(id)))
        client.cache.modify({ id, fields: (_, { INVALIDATE }) => INVALIDATE });
    };
    client.refetchQueries({ updateCache }).catch(() => {});
  }, PAUSE);
}

/**
 * Asks again if a mutation has ended before the response came, which may not include it. If an event has
 * brought a newer version of a record, it does so once.
 */
const askUntilCurrent = (
  client: ApolloClient,
  send: () => Observable<ApolloLink.Result>,
  left = MAX_REQUESTS,
): Observable<ApolloLink.Result> =>
  defer(() => {
    const before = endedCount;
    const events = followEvents(client.cache);
    return send().pipe(
      switchMap((result) => {
        const outdated = events.outdated(result);
        const isOvertaken = endedCount !== before;
        const asksAgain = isOvertaken ? left > 1 : outdated.length > 0 && left === MAX_REQUESTS;
        if (asksAgain) return askUntilCurrent(client, send, left - 1);
        refetchRecords(client, outdated);
        return of(result);
      }),
      finalize(events.end),
    );
  });

/**
 * Keeps a late response from bringing back what the member or a colleague has changed meanwhile: a
 * query is sent again if a mutation or an event has overtaken it. A mutation isn't, so what shows its
 * outdated records asks again. A query with `afterMutations` in its context is held until the mutations
 * sent before it have ended, so that it includes them. A mutation that sets `isNotice` only tells the
 * server something, and counts for neither.
 */
export const afterMutationsLink = new ApolloLink((operation, forward) => {
  const { client, query } = operation;
  const { afterMutations, isNotice } = operation.getContext();
  if (isQueryOperation(query)) {
    const ask = () => askUntilCurrent(client, () => forward(operation));
    return afterMutations ? defer(() => Promise.all(pending)).pipe(switchMap(ask)) : ask();
  }
  if (isSubscriptionOperation(query)) {
    return forward(operation).pipe(tap((event) => noteEvent(event, client.cache)));
  }
  if (isNotice) return forward(operation);
  return defer(() => {
    let end = () => {};
    const ended = new Promise<void>((resolve) => {
      end = resolve;
    });
    pending.add(ended);
    const events = followEvents(client.cache);
    return forward(operation).pipe(
      tap((result) => refetchRecords(client, events.outdated(result))),
      finalize(() => {
        events.end();
        pending.delete(ended);
        endedCount += 1;
        end();
      }),
    );
  });
});
