import { CombinedGraphQLErrors } from '@apollo/client/errors';

/** Whether the server itself said no, and not a lost connection or a server that is down. */
export const isRefusal = (error: unknown) => CombinedGraphQLErrors.is(error);
