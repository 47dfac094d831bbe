import type { LocalState } from '@apollo/client/local-state';

/** Functions behind the client's own fields; one without a function is read from the cache. */
export const resolvers: LocalState.Resolvers = {};
