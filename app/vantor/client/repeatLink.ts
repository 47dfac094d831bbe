import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { getSessionKey } from 'app/_helpers/auth/utils';
import { onBackOnline } from 'lib/backOnline';
import { HttpError, isUnanswered, TIMED_OUT, WRITE_TIME_LIMIT } from 'lib/http';
import { defer, firstValueFrom, from, Observable, race, retry, tap, throwError, timer } from 'rxjs';
import { backoff } from './backoff';

/** How long to go on after a failure, in ms. The last attempt may take its own time. */
const PATIENCE = 20_000;
/** How old an operation that `expires` may be when it is sent again, in ms. */
const MAX_AGE = WRITE_TIME_LIMIT + PATIENCE;

const backOnline = new Observable<void>((observer) => onBackOnline(() => observer.next()));

/** An error without an answer leaves open whether the server has done its work. */
export const wasAnswered = (error: unknown) =>
  ServerError.is(error) ? error.statusCode < 500 : !isUnanswered(error);

/** As opposed to a server that fails at this request, perhaps each time. `fetch` has a `TypeError`. */
const isOutage = (error: Error) =>
  ServerError.is(error)
    ? error.statusCode > 500
    : error instanceof TypeError || error.message === TIMED_OUT;

interface Options {
  expires?: boolean;
  /** An outage may take as long as it likes. */
  outlastsOutages?: boolean;
  onRepeat?: () => void;
}

export function untilAnswered<Answer>(
  send: () => Observable<Answer>,
  { expires = false, outlastsOutages = false, onRepeat }: Options,
): Observable<Answer> {
  return defer(() => {
    const expiresAt = expires ? Date.now() + MAX_AGE : Infinity;
    let givesUpAt = Infinity;
    // A request that was cancelled can't be reused.
    return defer(send).pipe(
      retry({
        delay(error, failures) {
          if (outlastsOutages && isOutage(error)) givesUpAt = Infinity;
          else if (givesUpAt === Infinity) givesUpAt = Math.min(expiresAt, Date.now() + PATIENCE);
          if (wasAnswered(error) || Date.now() > givesUpAt) return throwError(() => error);
          onRepeat?.();
          return race(backOnline, timer(backoff(failures - 1))).pipe(
            tap(() => {
              if (Date.now() > expiresAt) throw error;
            }),
          );
        },
      }),
    );
  });
}

/**
 * Sends an operation again if its answer was lost, as soon as the line is back. Only for those that
 * the server carries out once however often it gets them: they set `isRepeatable` in their context, and
 * `expires` if a device that wakes up hours later could undo what colleagues have changed since.
 */
export const repeatLink = new ApolloLink((operation, forward) => {
  const { isRepeatable, expires } = operation.getContext();
  if (!isRepeatable) return forward(operation);
  const onRepeat = () => operation.setContext({ isRepeated: true });
  return untilAnswered(() => forward(operation), { expires, onRepeat });
});

/** The same for a REST request that sets a value, such as an uploaded picture. */
export function sendSetting<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const session = getSessionKey();
  const sendInSession = async () => {
    if (getSessionKey() !== session) throw new HttpError('The session has ended', 401);
    return send();
  };
  return firstValueFrom(untilAnswered(() => from(sendInSession()), { expires: true }));
}
