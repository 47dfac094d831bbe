import { type ApolloCache, ApolloLink, type FieldPolicy, type StoreObject } from '@apollo/client';
import { map } from 'rxjs';

/** Adds to each response, and to each event, when it was asked for, and whether for a second time. */
export const requestInfoLink = new ApolloLink((operation, forward) => {
  const { isRepeated } = operation.getContext();
  const added = { requestedAt: Date.now(), isRepeated };
  return forward(operation).pipe(
    map((result) => ({ ...result, extensions: { ...result.extensions, ...added } })),
  );
});

/**
 * For a record's `deleted`. The server may answer a request, or send an event, before a deletion that
 * the client hears of first, so only the answer to a later request can bring the record back. The cache
 * stores when it heard of the deletion.
 */
export const deletedFlag: FieldPolicy<number, boolean> = {
  read: (deletedAt) => (deletedAt === undefined ? undefined : deletedAt > 0),
  merge(_, isDeleted, { existingData, extensions }) {
    const deletedAt = Number(existingData ?? 0);
    if (isDeleted) return deletedAt || Date.now();
    return Number(extensions?.requestedAt ?? 0) > deletedAt ? 0 : deletedAt;
  },
};

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Whether two versions of a record differ in a field that both have. */
const differ = (one: unknown, other: unknown): boolean => {
  if (!isObject(one) || !isObject(other)) return one !== other;
  if (Array.isArray(one) && one.length !== Object(other).length) return true;
  return Object.keys(one).some((key) => key in other && differ(one[key], other[key]));
};

/** The records in a response, at any depth, with their ids in the cache. */
function* recordsIn(value: unknown, cache: ApolloCache): Generator<[string, object]> {
  if (!isObject(value)) return;
  const id = '__typename' in value && cache.identify(value as StoreObject);
  if (id) yield [id, value];
  for (const child of Object.values(value)) yield* recordsIn(child, cache);
}

/** For each request under way: the records that events have brought since it was sent. */
const followers = new Set<Map<string, object>>();

export function noteEvent({ data }: ApolloLink.Result, cache: ApolloCache) {
  if (followers.size === 0) return;
  for (const [id, record] of recordsIn(data, cache)) {
    // Another subscription may tell less of the same change.
    for (const newest of followers) newest.set(id, { ...newest.get(id), ...record });
  }
}

/**
 * Call it when a request is sent. `outdated` returns the ids of the records that the response has in
 * another version than a later event.
 */
export function followEvents(cache: ApolloCache) {
  const newest = new Map<string, object>();
  followers.add(newest);
  return {
    outdated({ data }: ApolloLink.Result): string[] {
      if (newest.size === 0) return [];
      return [...recordsIn(data, cache)]
        .filter(([id, record]) => newest.has(id) && differ(record, newest.get(id)))
        .map(([id]) => id);
    },
    hasBrought: (id: string) => newest.has(id),
    end: () => void followers.delete(newest),
  };
}
