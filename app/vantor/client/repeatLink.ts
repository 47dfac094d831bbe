import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { onBackOnline } from 'lib/backOnline';
import { WRITE_TIME_LIMIT } from 'lib/http';
import { defer, Observable, race, retry, tap, throwError, timer } from 'rxjs';
import { backoff } from './backoff';

/** How long to go on after a failure, in ms. The last attempt may take its own time. */
const PATIENCE = 20_000;
/** How old an operation that `expires` may be when it is sent again, in ms. */
const MAX_AGE = WRITE_TIME_LIMIT + PATIENCE;

const backOnline = new Observable<void>((observer) => onBackOnline(() => observer.next()));

/** An error without an answer leaves open whether the server has done its work. */
export const wasAnswered = (error: unknown) => ServerError.is(error) && error.statusCode < 500;

/**
 * Sends an operation again if its answer was lost, as soon as the line is back. Only for those that
 * the server carries out once however often it gets them: they set `isRepeatable` in their context, and
 * `expires` if a device that wakes up hours later could undo what colleagues have changed since.
 */
export const repeatLink = new ApolloLink((operation, forward) => {
  const { isRepeatable, expires } = operation.getContext();
  if (!isRepeatable) return forward(operation);
  return defer(() => {
    const expiresAt = expires ? Date.now() + MAX_AGE : Infinity;
    let givesUpAt = expiresAt;
    // A request that was cancelled can't be reused.
    return defer(() => forward(operation)).pipe(
      retry({
        delay(error, failures) {
          if (failures === 1) givesUpAt = Math.min(expiresAt, Date.now() + PATIENCE);
          if (wasAnswered(error) || Date.now() > givesUpAt) return throwError(() => error);
          operation.setContext({ isRepeated: true });
          return race(backOnline, timer(backoff(failures - 1))).pipe(
            tap(() => {
              if (Date.now() > expiresAt) throw error;
            }),
          );
        },
      }),
    );
  });
});
