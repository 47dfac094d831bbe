import {
  type ApolloClient,
  NetworkStatus,
  type ObservableQuery,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { canonicalStringify } from '@apollo/client/utilities';
import { isEqual } from 'app/_helpers/isEqual';
import { useSyncExternalStore } from 'react';
import { asapScheduler, observeOn, type Subscription } from 'rxjs';

interface Result<Data> {
  loading: boolean;
  error?: Error;
  data?: Data;
}

type WatchedQuery<Data> = Pick<ObservableQuery<Data>, 'getCurrentResult' | 'refetch' | 'pipe'>;

/** A watched query that runs while at least one component reads it. */
class SharedQuery<Data> {
  private readonly query: WatchedQuery<Data>;
  private readonly onEnd: () => void;
  private readonly listeners = new Set<() => void>();
  private subscription?: Subscription;
  private latest?: Result<Data>;

  constructor(query: WatchedQuery<Data>, onEnd: () => void) {
    this.query = query;
    this.onEnd = onEnd;
  }

  getSnapshot = () => this.latest ?? this.read();

  refetch = () => this.query.refetch();

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    if (!this.subscription) this.start();
    // After a failure, whatever is mounted next asks again, as it would with a query of its own.
    else if (this.query.getCurrentResult().networkStatus === NetworkStatus.error)
      this.refetch().catch(() => {});
    return () => {
      this.listeners.delete(listener);
      // Delayed, since the next screen often reads the same query.
      setTimeout(() => this.endIfUnused());
    };
  };

  private read = () => this.query.getCurrentResult() as Result<Data>;

  private start() {
    this.latest = this.read();
    // Asynchronous, since a result may come while components render.
    this.subscription = this.query.pipe(observeOn(asapScheduler)).subscribe(() => {
      const result = this.read();
      if (isEqual(this.latest, result)) return;
      this.latest = result;
      for (const listener of this.listeners) listener();
    });
  }

  private endIfUnused() {
    if (this.listeners.size) return;
    this.subscription?.unsubscribe();
    this.subscription = undefined;
    this.latest = undefined;
    this.onEnd();
  }
}

interface Options<Variables> {
  variables?: Variables;
  /** Applies when the first component of a screen reads the query. */
  fetchPolicy?: 'cache-first' | 'cache-and-network';
  context?: { refetchOnReconnect: boolean };
  skip?: boolean;
}

type ByOptions = Map<string, SharedQuery<unknown>>;
const sharedQueries = new WeakMap<ApolloClient, WeakMap<object, ByOptions>>();

function sharedQuery<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  options: Omit<Options<Variables>, 'skip'>,
) {
  const ofClient = sharedQueries.get(client) ?? new WeakMap<object, ByOptions>();
  const ofQuery: ByOptions = ofClient.get(query) ?? new Map();
  sharedQueries.set(client, ofClient.set(query, ofQuery));
  const key = canonicalStringify(options);
  const known = ofQuery.get(key) as SharedQuery<Data> | undefined;
  if (known) return known;
  const watched = client.watchQuery<Data, OperationVariables>({ query, ...options });
  const shared = new SharedQuery<Data>(watched, () => {
    // One that a component had read before it ended may go on beside its successor.
    if (ofQuery.get(key) === shared) ofQuery.delete(key);
  });
  ofQuery.set(key, shared);
  return shared;
}

const SKIPPED = { loading: false, data: undefined, error: undefined };
const neverChanges = () => () => {};

/**
 * `useQuery` for what stands in every row of a list, such as the member's own record. Apollo checks
 * each `useQuery` on every cache write, and above 5,000 of them each write reads all their data
 * again. Here, all components share one.
 */
export function useSharedQuery<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  { skip = false, ...options }: Options<Variables> = {},
) {
  const client = useApolloClient();
  const shared = skip ? undefined : sharedQuery(client, query, options);
  const { loading, error, data } = useSyncExternalStore<Result<Data>>(
    shared?.subscribe ?? neverChanges,
    shared?.getSnapshot ?? (() => SKIPPED),
  );
  const refetch = () => sharedQuery(client, query, options).refetch();
  return { loading, error, data, refetch };
}
