import { ApolloLink } from '@apollo/client';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { tap } from 'rxjs';

/** By operation name. One that was answered before is not missing when a later request fails. */
const answered = new Set<string>();
let missing: readonly string[] = [];
const listeners = new Set<() => void>();

function change(next: readonly string[]) {
  missing = next;
  for (const listener of listeners) listener();
}

function note(name: string, hasFailed: boolean) {
  if (!hasFailed) answered.add(name);
  const isMissing = !answered.has(name);
  if (isMissing === missing.includes(name)) return;
  change(isMissing ? [...missing, name] : missing.filter((other) => other !== name));
}

onSessionChange(() => {
  answered.clear();
  change([]);
});

/** Remembers which operations have failed and never been answered. */
export const missingAnswersLink = new ApolloLink((operation, forward) => {
  const name = operation.operationName ?? '';
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => note(name, Boolean(errors?.length)),
      error: () => note(name, true),
    }),
  );
});

export const missingAnswers = {
  get: () => missing,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
