import { ApolloLink } from '@apollo/client';
import { getAuthHeaders } from 'app/_helpers/auth/utils';

/** Sends the headers of the session, and any others named, with each request. */
export const withHeaders = (others: Record<string, string> = {}) =>
  new ApolloLink((operation, forward) => {
    operation.setContext(({ headers }) => ({
      headers: { ...headers, ...getAuthHeaders(), ...others },
    }));
    return forward(operation);
  });
