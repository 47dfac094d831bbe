import { ApolloLink } from '@apollo/client';
import { canonicalStringify, isQueryOperation } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { tap } from 'rxjs';

/** How long a secondary query may hold back the content that depends on it. */
const PATIENCE = 3000;

/** Names and variables of queries that succeeded at least once. Their refetches are never overdue. */
const succeeded = new Set<string>();
/** Names of queries whose first response is late, or was a failure. */
const overdue = new Set<string>();
const listeners = new Set<() => void>();

function notify() {
  for (const listener of listeners) listener();
}

onSessionChange(() => {
  succeeded.clear();
  overdue.clear();
  notify();
});

/** Keeps track of the queries that are late or have failed, without ever succeeding in this session. */
export const overdueQueriesLink = new ApolloLink((operation, forward) => {
  if (!isQueryOperation(operation.query)) return forward(operation);
  const name = operation.operationName ?? '';
  const key = name + canonicalStringify(operation.variables);
  if (succeeded.has(key)) return forward(operation);

  const markOverdue = () => {
    overdue.add(name);
    notify();
  };
  const timer = setTimeout(markOverdue, PATIENCE);
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => {
        if (errors?.length) markOverdue();
        else succeeded.add(key);
      },
      error: markOverdue,
      finalize: () => clearTimeout(timer),
    }),
  );
});

export const overdueQueries = {
  has: (name: string) => overdue.has(name),
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
