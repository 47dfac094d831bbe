import { ApolloLink } from '@apollo/client';
import { print } from '@apollo/client/utilities';
import { getAuthHeaders } from 'app/_helpers/auth/utils';
import type { AppSettings } from 'lib/settings/types';
import { type LiveServer, LiveSocket } from './liveSocket';
import { announceFirstConnection, announceReconnection } from './reconnections';

type EndpointSettings = Partial<Pick<AppSettings, 'graphql_server' | 'graphql_settings'>>;

/** The WebSocket URL and the HTTP base URL, from the organisation's settings. */
export function getGraphQLUris({ graphql_server, graphql_settings }: EndpointSettings) {
  // No organisation is chosen yet: with these URLs every request fails as a network error.
  if (!graphql_server && !graphql_settings) return { wsUri: 'wss://', uri: 'https://' };

  if (graphql_settings?.useServerless) {
    const { useAppSync, wsUri = '', appSyncUri = '', uri = '' } = graphql_settings;
    return { wsUri, uri: useAppSync ? appSyncUri : uri };
  }
  if (typeof graphql_server === 'string') {
    const { protocol, host } = new URL(graphql_server);
    const socketProtocol = protocol === 'http:' ? 'ws:' : 'wss:';
    return { wsUri: `${socketProtocol}//${host}/graphql`, uri: `${protocol}//${host}` };
  }
  throw new Error('GraphQL endpoints not defined');
}

/** Where the organisation's own server takes queries, also while the managed back end is in use. */
export const ownServerUri = ({ graphql_settings, ...settings }: EndpointSettings) =>
  getGraphQLUris({
    ...settings,
    graphql_settings: graphql_settings && { ...graphql_settings, useAppSync: false },
  }).uri;

/** Sends operations over a live socket. */
export class SocketLink extends ApolloLink {
  private readonly socket: LiveSocket;

  constructor(server: LiveServer) {
    super();
    this.socket = new LiveSocket(server, announceReconnection, announceFirstConnection);
  }

  override request({ operationName, query, variables }: ApolloLink.Operation) {
    return this.socket.run({ operationName, query: print(query), variables });
  }

  close() {
    this.socket.close();
  }
}

export function getWSLink(appSettings: EndpointSettings) {
  const { wsUri, uri } = getGraphQLUris(appSettings);
  const wsLink = new SocketLink({
    url: wsUri,
    greeting: () => ({ payload: getAuthHeaders() }),
    startPayload: (request) => request,
    idleTimeout: 60_000,
  });
  return { wsLink, uri };
}
