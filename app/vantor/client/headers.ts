import { ApolloLink } from '@apollo/client';
import { getAuthHeaders } from 'app/_helpers/auth/utils';

/** Adds the session's auth headers, plus any extra ones, to each request. */
export const withHeaders = (others: Record<string, string> = {}) =>
  new ApolloLink((operation, forward) => {
    operation.setContext(({ headers }) => ({
      headers: { ...headers, ...getAuthHeaders(), ...others },
    }));
    return forward(operation);
  });
