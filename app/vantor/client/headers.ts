import { ApolloLink } from '@apollo/client';
import { getAuthHeaders } from 'app/_helpers/auth/utils';

/** Adds the session's auth headers to each request. */
export const withHeaders = () =>
  new ApolloLink((operation, forward) => {
    operation.setContext(({ headers }) => ({
      headers: { ...headers, ...getAuthHeaders() },
    }));
    return forward(operation);
  });
