import { ApolloLink, type FieldPolicy } from '@apollo/client';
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
