import type { LocalState } from '@apollo/client/local-state';

/** Resolvers for `@client` fields. A field without a resolver is read from the cache. */
export const resolvers: LocalState.Resolvers = {};
