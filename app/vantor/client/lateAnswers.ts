import { ApolloLink, type FieldPolicy } from '@apollo/client';
import { map } from 'rxjs';

/** Adds to each response, and to each event, when it was asked for. */
export const requestTimeLink = new ApolloLink((operation, forward) => {
  const requestedAt = Date.now();
  return forward(operation).pipe(
    map((result) => ({ ...result, extensions: { ...result.extensions, requestedAt } })),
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
