import { type ApolloClient, ApolloLink } from '@apollo/client';
import { canonicalStringify, isQueryOperation } from '@apollo/client/utilities';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import type { GraphQLFormattedError } from 'graphql';
import { tap } from 'rxjs';

/** How long a secondary query may hold back the content that depends on it. */
const PATIENCE = 3000;

export interface FailedQuery {
  name: string;
  /** The name and the variables. */
  key: string;
}

/** Keys of queries that succeeded at least once. A later failure doesn't make them missing. */
const succeeded = new Set<string>();
/** Names of queries whose first response is late, or was a failure. */
const overdue = new Set<string>();
let missing: readonly FailedQuery[] = [];
const listeners = new Set<() => void>();

const keyOf = (name = '', variables: object = {}) => name + canonicalStringify(variables);

const isNotFound = ({ path, extensions }: GraphQLFormattedError) =>
  path?.length === 1 && extensions?.code === 'NOT_FOUND';

/** The mounted hooks that are waiting for this query. */
export const watchersOf = (client: ApolloClient, { key }: FailedQuery) =>
  [...client.getObservableQueries('active')].filter(
    ({ queryName, variables }) => keyOf(queryName, variables) === key,
  );

function notify() {
  for (const listener of listeners) listener();
}

function keepMissing(isKept: (query: FailedQuery) => boolean) {
  if (missing.every(isKept)) return;
  missing = missing.filter(isKept);
  notify();
}

onSessionChange(() => {
  succeeded.clear();
  overdue.clear();
  missing = [];
  notify();
});

/** Tracks the queries that are late or have failed, without ever succeeding in this session. */
export const failedOperationsLink = new ApolloLink((operation, forward) => {
  if (!isQueryOperation(operation.query)) return forward(operation);
  const name = operation.operationName ?? '';
  const key = keyOf(name, operation.variables);
  if (succeeded.has(key)) return forward(operation);

  const markOverdue = () => {
    overdue.add(name);
    notify();
  };
  const fail = () => {
    const isNew = missing.every((other) => other.key !== key);
    // Nobody misses a failed prefetch: the hook that needs it sends its own request.
    if (isNew && watchersOf(operation.client, { name, key }).length > 0) {
      missing = [...missing, { name, key }];
    }
    markOverdue();
  };
  const succeed = () => {
    succeeded.add(key);
    keepMissing((other) => other.key !== key);
  };
  const timer = setTimeout(markOverdue, PATIENCE);
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => {
        if (!errors?.length) return succeed();
        // No retry brings back a record that doesn't exist; its screen says so itself.
        if (errors.every(isNotFound)) return markOverdue();
        fail();
      },
      error: fail,
      finalize: () => clearTimeout(timer),
    }),
  );
});

export const failedOperations = {
  get: () => missing,
  isOverdue: (name: string) => overdue.has(name),
  /** Forgets the failures of screens that are no longer open. */
  prune: (client: ApolloClient) => keepMissing((query) => watchersOf(client, query).length > 0),
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
