import { ApolloLink } from '@apollo/client';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { tap } from 'rxjs';

/** Names of operations that succeeded at least once. A later failure doesn't make them missing. */
const succeeded = new Set<string>();
let missing: readonly string[] = [];
const listeners = new Set<() => void>();

function change(next: readonly string[]) {
  missing = next;
  for (const listener of listeners) listener();
}

function record(name: string, hasFailed: boolean) {
  if (!hasFailed) succeeded.add(name);
  const isMissing = !succeeded.has(name);
  if (isMissing === missing.includes(name)) return;
  change(isMissing ? [...missing, name] : missing.filter((other) => other !== name));
}

onSessionChange(() => {
  succeeded.clear();
  change([]);
});

/** Tracks the operations that have failed without ever succeeding in this session. */
export const failedOperationsLink = new ApolloLink((operation, forward) => {
  const name = operation.operationName ?? '';
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => record(name, Boolean(errors?.length)),
      error: () => record(name, true),
    }),
  );
});

export const failedOperations = {
  get: () => missing,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
