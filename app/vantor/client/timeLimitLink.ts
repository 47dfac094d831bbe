import { ApolloLink } from '@apollo/client';
import { isMutationOperation, isSubscriptionOperation } from '@apollo/client/utilities';
import { READ_TIME_LIMIT, TIMED_OUT, WRITE_TIME_LIMIT } from 'lib/http';
import { throwError, timeout } from 'rxjs';

/**
 * Fails and cancels a query or mutation that gets no response in time, whatever its transport.
 * An operation that is known to be slow sets `context: { timeLimit }`, in milliseconds.
 */
export const timeLimitLink = new ApolloLink((operation, forward) => {
  if (isSubscriptionOperation(operation.query)) return forward(operation);
  const usual = isMutationOperation(operation.query) ? WRITE_TIME_LIMIT : READ_TIME_LIMIT;
  const first: number = operation.getContext().timeLimit ?? usual;
  return forward(operation).pipe(
    timeout({ first, with: () => throwError(() => new Error(TIMED_OUT)) }),
  );
});
