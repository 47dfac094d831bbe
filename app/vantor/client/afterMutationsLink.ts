import { ApolloLink } from '@apollo/client';
import { isMutationOperation } from '@apollo/client/utilities';
import { defer, finalize, switchMap } from 'rxjs';

/** One promise per unfinished mutation. */
const pending = new Set<Promise<void>>();

/**
 * Holds a query with `afterMutations` in its context until the mutations sent before it have ended.
 * Otherwise it could overtake them, and miss a change that the member has just made.
 */
export const afterMutationsLink = new ApolloLink((operation, forward) => {
  if (operation.getContext().afterMutations)
    return defer(() => Promise.all(pending)).pipe(switchMap(() => forward(operation)));
  if (!isMutationOperation(operation.query)) return forward(operation);
  return defer(() => {
    let end = () => {};
    const ended = new Promise<void>((resolve) => {
      end = resolve;
    });
    pending.add(ended);
    return forward(operation).pipe(
      finalize(() => {
        pending.delete(ended);
        end();
      }),
    );
  });
});
