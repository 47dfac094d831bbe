import { ApolloLink } from '@apollo/client';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { CONTROL_EVENTS_KEY } from 'aws-appsync-subscription-link';
import { catchError, defer, filter, finalize, of, retry, throwError, timer } from 'rxjs';
import { backoff } from './backoff';
import { announceReconnection } from './reconnections';

/** The service's link reports a refused subscription as this text, followed by the payload. */
const REFUSED = /^Connection failed: (\{"errors":.*)$/s;

function refusalIn(error: { errors?: { message?: string }[] }): ApolloLink.Result | undefined {
  const [, payload] = REFUSED.exec(error.errors?.[0]?.message ?? '') ?? [];
  return payload === undefined ? undefined : JSON.parse(payload);
}

/**
 * Restarts the managed back end's subscriptions after a lost connection, and announces the
 * reconnection once all are back. A subscription that the server refuses ends with its errors.
 */
export function keepSubscribed() {
  const interrupted = new Set<ApolloLink.Operation>();

  return new ApolloLink((operation, forward) => {
    if (!isSubscriptionOperation(operation.query)) return forward(operation);
    // Makes the service's link emit the server's acknowledgement as a result.
    operation.setContext({ controlMessages: { [CONTROL_EVENTS_KEY]: true } });
    let failures = 0;
    const settle = () => {
      if (interrupted.delete(operation) && interrupted.size === 0) announceReconnection();
    };

    return defer(() => forward(operation)).pipe(
      catchError((error) => {
        const refusal = refusalIn(error);
        return refusal ? of(refusal) : throwError(() => error);
      }),
      retry({
        delay: () => {
          interrupted.add(operation);
          return timer(backoff(failures++));
        },
      }),
      filter(({ extensions }) => {
        failures = 0;
        settle();
        return !extensions?.controlMsgType;
      }),
      finalize(settle),
    );
  });
}
