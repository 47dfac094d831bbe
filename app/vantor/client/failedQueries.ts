import { type ApolloClient, ApolloLink } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { canonicalStringify, isQueryOperation } from '@apollo/client/utilities';
import { retryBackOnline } from 'app/_helpers/auth/retryBackOnline';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import type { GraphQLFormattedError } from 'graphql';
import { tap } from 'rxjs';

/** Milliseconds that a screen gets to show a failure itself before it counts as unshown. */
const GRACE = 500;

interface FailedQuery {
  client: ApolloClient;
  name: string;
  /** The name and the variables. */
  key: string;
  /** When it failed, or when the last message about it left the screen. */
  since: number;
}

/** By key: the queries whose latest request failed. */
const failed = new Map<string, FailedQuery>();
/** By key: how many messages on screen are about this query. */
const messages = new Map<string, number>();
/** The key of the query that each error belongs to. */
const keys = new WeakMap<object, string>();
let unshown: readonly FailedQuery[] = [];
let timer: ReturnType<typeof setInterval> | undefined;
const listeners = new Set<() => void>();

const keyOf = (name = '', variables: object = {}) => name + canonicalStringify(variables);

/** Whether the server refused the record itself. No retry helps, and its screen says so. */
export const isRefusal = ({ path, extensions }: GraphQLFormattedError) =>
  path?.length === 1 && ['NOT_FOUND', 'FORBIDDEN'].includes(String(extensions?.code));

/**
 * The mounted hooks that lack data because of this failure, and have no default for it either. One
 * that shows a cached response meanwhile still lacks the current one.
 */
const hooksWithout = ({ client, key }: FailedQuery) =>
  [...client.getObservableQueries('active')].filter((query) => {
    if (keyOf(query.queryName, query.variables) !== key) return false;
    const { data, error } = query.getCurrentResult();
    const { context, fetchPolicy } = query.options;
    return error && (!data || /network/.test(fetchPolicy)) && !context?.hasDefault;
  });

/** Spares the member the "Try again" after an outage, whoever shows the failure. */
function refetchFailed(client: ApolloClient, key: string) {
  const queries = [...client.getObservableQueries('active')].filter(
    (query) => keyOf(query.queryName, query.variables) === key && query.getCurrentResult().error,
  );
  return Promise.allSettled(queries.map((query) => query.refetch()));
}

function setUnshown(queries: FailedQuery[]) {
  const isSame =
    queries.length === unshown.length && queries.every((query, at) => query === unshown[at]);
  if (isSame) return;
  unshown = queries;
  for (const listener of listeners) listener();
}

/** Runs repeatedly while a failure lasts, since Apollo doesn't announce that a hook has unmounted. */
function review() {
  const settled = [...failed.values()].filter(({ since }) => Date.now() - since >= GRACE);
  for (const query of settled) if (!hooksWithout(query).length) failed.delete(query.key);
  setUnshown(settled.filter(({ key }) => failed.has(key) && !messages.has(key)));
  if (failed.size) return;
  clearInterval(timer);
  timer = undefined;
}

onSessionChange(() => {
  failed.clear();
  review();
});

/** Keeps track of the queries whose latest request failed. */
export const failedQueriesLink = new ApolloLink((operation, forward) => {
  if (!isQueryOperation(operation.query)) return forward(operation);
  const { client, operationName: name = '' } = operation;
  const key = keyOf(name, operation.variables);
  const fail = (error: object) => {
    keys.set(error, key);
    failed.set(key, { client, name, key, since: Date.now() });
    timer ??= setInterval(review, GRACE);
  };
  failed.delete(key);
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => {
        if (errors?.length && !errors.every(isRefusal)) fail(errors);
      },
      error(error) {
        fail(error);
        retryBackOnline(() => void refetchFailed(client, key));
      },
    }),
  );
});

function keyOfError(error: unknown) {
  const source = CombinedGraphQLErrors.is(error) ? error.errors : error;
  return source instanceof Object ? keys.get(source) : undefined;
}

/** Forgets a failure that its caller has dealt with. */
export function forgetFailure(error: unknown) {
  const key = keyOfError(error);
  if (key !== undefined) failed.delete(key);
}

/**
 * Marks a query's failure as shown, for all hooks that run this query with these variables. Call
 * the returned function when the message leaves the screen.
 */
export function markShown(error: unknown) {
  const key = keyOfError(error);
  if (key === undefined) return;
  messages.set(key, (messages.get(key) ?? 0) + 1);
  return () => {
    const left = (messages.get(key) ?? 0) - 1;
    if (left > 0) return void messages.set(key, left);
    messages.delete(key);
    const query = failed.get(key);
    if (query) failed.set(key, { ...query, since: Date.now() });
  };
}

/** The failures that leave a mounted hook without its data, and that nothing on screen shows. */
export const unshownFailures = {
  get: () => unshown,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  retry: () => Promise.allSettled(unshown.flatMap(hooksWithout).map((query) => query.refetch())),
};
