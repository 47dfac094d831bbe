import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { getAuthHeaders } from 'app/_helpers/auth/utils';
import type { AppSettings } from 'lib/settings/types';

export interface GraphqlClient {
  client: ApolloClient;
}

export async function getClient(app: AppSettings): Promise<GraphqlClient> {
  const link = new HttpLink({
    uri: ({ operationName }) => `${app.graphql_server}/graphql?op=${operationName}`,
    fetch: (input, init) =>
      fetch(input, { ...init, headers: { ...init?.headers, ...getAuthHeaders() } }),
  });
  return { client: new ApolloClient({ link, cache: new InMemoryCache() }) };
}
