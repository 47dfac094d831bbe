import { ApolloLink } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { catchError, filter, map, mergeMap, race, Subject, throwError } from 'rxjs';
import { isGone } from './deletionLink';
import { inTurn } from './queueLink';
import { untilAnswered, wasAnswered } from './repeatLink';

const stuck = new Subject<{ outbox: string; error: unknown }>();

/**
 * Delivers messages that share an `outbox` in their context in the order in which they were written,
 * however long an outage lasts. A refusal concerns one message only, unless the outbox leads nowhere any
 * more. If the server keeps failing at one, those behind it fail as well: sent without it, they could mean
 * something else.
 */
export const outboxLink = new ApolloLink((operation, forward) => {
  const { outbox } = operation.getContext();
  if (!outbox) return forward(operation);
  const delivery = inTurn([`outbox ${outbox}`], () =>
    untilAnswered(() => forward(operation), { outlastsOutages: true }),
  ).pipe(
    map((result) => {
      if (isGone(result)) throw new CombinedGraphQLErrors(result);
      return result;
    }),
    catchError((error) => {
      if (!wasAnswered(error) || CombinedGraphQLErrors.is(error)) stuck.next({ outbox, error });
      return throwError(() => error);
    }),
  );
  const failure = stuck.pipe(
    filter((other) => other.outbox === outbox),
    mergeMap(({ error }) => throwError(() => error)),
  );
  return race(failure, delivery);
});
