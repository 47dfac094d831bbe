import { ApolloLink } from '@apollo/client';
import { CONTROL_EVENTS_KEY } from 'aws-appsync-subscription-link';
import {
  catchError,
  defer,
  filter,
  finalize,
  Observable,
  race,
  retry,
  Subject,
  share,
  timer,
} from 'rxjs';
import { backoff } from './backoff';
import { announceFirstConnection, announceReconnection } from './reconnections';

/** The service's link reports a refused subscription as this text, followed by the payload. */
const REFUSED = /^Connection failed: (\{"errors":.*)$/s;

function refusalIn(error: { errors?: { message?: string }[] }): ApolloLink.Result | undefined {
  const [, payload] = REFUSED.exec(error.errors?.[0]?.message ?? '') ?? [];
  return payload === undefined ? undefined : JSON.parse(payload);
}

/** After a refusal: gives the operation the newest API key, and tells whether it had another one. */
export type RenewKey = (operation: ApolloLink.Operation) => Promise<boolean>;

/**
 * The service's link can't stop a subscription that the server has not acknowledged yet, and would
 * leave it running for good.
 */
const stopOnceAcknowledged = (source: Observable<ApolloLink.Result>) =>
  new Observable<ApolloLink.Result>((observer) => {
    let isAcknowledged = false;
    const subscription = source.subscribe({
      next(result) {
        isAcknowledged = true;
        if (observer.closed) subscription.unsubscribe();
        else observer.next(result);
      },
      error: (error) => observer.error(error),
      complete: () => observer.complete(),
    });
    return () => {
      if (isAcknowledged) subscription.unsubscribe();
    };
  });

/**
 * Restarts the managed back end's subscriptions after a lost connection, all at the same time.
 * Announces a connection once the server has acknowledged them all. A subscription that it refuses
 * ends with its errors.
 */
export function keepSubscribed(renewKey: RenewKey) {
  const active = new Set<ApolloLink.Operation>();
  const unacknowledged = new Set<ApolloLink.Operation>();
  let state: 'new' | 'connected' | 'interrupted' = 'new';

  let failures = 0;
  let pause: Observable<unknown> | undefined;
  const lineIsBack = new Subject<void>();
  /** One wait for all. It ends early if the server has acknowledged one of them. */
  const nextTry = () => {
    pause ??= timer(backoff(failures++)).pipe(
      finalize(() => {
        pause = undefined;
      }),
      share(),
    );
    return race(pause, lineIsBack);
  };

  const acknowledge = (operation: ApolloLink.Operation) => {
    if (!unacknowledged.delete(operation) || unacknowledged.size > 0) return;
    if (state === 'new') announceFirstConnection();
    if (state === 'interrupted') announceReconnection();
    state = 'connected';
  };

  return new ApolloLink((operation, forward) => {
    // Makes the service's link emit the server's acknowledgement as a result.
    operation.setContext({ controlMessages: { [CONTROL_EVENTS_KEY]: true } });

    return defer(() => {
      active.add(operation);
      unacknowledged.add(operation);
      return stopOnceAcknowledged(forward(operation));
    }).pipe(
      catchError(async (error) => {
        const refusal = refusalIn(error);
        if (!refusal || (await renewKey(operation))) throw error;
        return refusal;
      }),
      retry({
        delay: () => {
          state = 'interrupted';
          // Already now: the others may be back before this one has waited.
          unacknowledged.add(operation);
          return nextTry();
        },
      }),
      filter(({ extensions }) => {
        const isControl = Boolean(extensions?.controlMsgType);
        acknowledge(operation);
        if (isControl) {
          failures = 0;
          lineIsBack.next();
        }
        return !isControl;
      }),
      finalize(() => {
        active.delete(operation);
        if (active.size > 0) return acknowledge(operation);
        unacknowledged.clear();
        state = 'new';
      }),
    );
  });
}
