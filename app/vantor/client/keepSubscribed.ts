import { ApolloLink } from '@apollo/client';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { CONTROL_EVENTS_KEY } from 'aws-appsync-subscription-link';
import { catchError, defer, filter, finalize, of, retry, throwError, timer } from 'rxjs';
import { backoff } from './backoff';
import { announceFirstConnection, announceReconnection } from './reconnections';

/** The service's link reports a refused subscription as this text, followed by the payload. */
const REFUSED = /^Connection failed: (\{"errors":.*)$/s;

function refusalIn(error: { errors?: { message?: string }[] }): ApolloLink.Result | undefined {
  const [, payload] = REFUSED.exec(error.errors?.[0]?.message ?? '') ?? [];
  return payload === undefined ? undefined : JSON.parse(payload);
}

/**
 * Restarts the managed back end's subscriptions after a lost connection. Announces a connection once
 * the server has acknowledged them all. A subscription that it refuses ends with its errors.
 */
export function keepSubscribed() {
  const active = new Set<ApolloLink.Operation>();
  const unacknowledged = new Set<ApolloLink.Operation>();
  let state: 'new' | 'connected' | 'interrupted' = 'new';

  const acknowledge = (operation: ApolloLink.Operation) => {
    if (!unacknowledged.delete(operation) || unacknowledged.size > 0) return;
    if (state === 'new') announceFirstConnection();
    if (state === 'interrupted') announceReconnection();
    state = 'connected';
  };

  return new ApolloLink((operation, forward) => {
    if (!isSubscriptionOperation(operation.query)) return forward(operation);
    // Makes the service's link emit the server's acknowledgement as a result.
    operation.setContext({ controlMessages: { [CONTROL_EVENTS_KEY]: true } });
    let failures = 0;

    return defer(() => {
      active.add(operation);
      unacknowledged.add(operation);
      return forward(operation);
    }).pipe(
      catchError((error) => {
        const refusal = refusalIn(error);
        return refusal ? of(refusal) : throwError(() => error);
      }),
      retry({
        delay: () => {
          state = 'interrupted';
          // Already now: the others may be back before this one has waited.
          unacknowledged.add(operation);
          return timer(backoff(failures++));
        },
      }),
      filter(({ extensions }) => {
        failures = 0;
        acknowledge(operation);
        return !extensions?.controlMsgType;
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
