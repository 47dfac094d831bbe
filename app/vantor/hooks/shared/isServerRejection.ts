import { CombinedGraphQLErrors } from '@apollo/client/errors';

/** Whether the server rejected the request with a GraphQL error, as opposed to a network error. */
export const isServerRejection = (error: unknown) => CombinedGraphQLErrors.is(error);
