import { getAuthHeaders } from 'app/_helpers/auth/utils';
import type { LiveServer } from './liveSocket';

interface Keys {
  currentKey: () => string;
  renewKeys: () => void;
}

/** The service's own domains have another host for the socket, an organisation's have a path. */
const socketUrl = (url: string) =>
  (/\.appsync-api\./.test(url)
    ? url.replace('.appsync-api.', '.appsync-realtime-api.')
    : `${url}/realtime`
  ).replace(/^http/, 'ws');

/** Subprotocols may contain no other characters. */
const toBase64Url = (text: string) =>
  btoa(text).replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');

/** The managed back end's socket. It checks the API key on each connect and for each operation. */
export function managedServer(url: string, { currentKey, renewKeys }: Keys): LiveServer {
  const authorization = () => ({ host: new URL(url).host, 'x-api-key': currentKey() });
  return {
    url: socketUrl(url),
    greeting: () => ({ protocols: [`header-${toBase64Url(JSON.stringify(authorization()))}`] }),
    startPayload: ({ query, variables }) => ({
      data: JSON.stringify({ query, variables }),
      extensions: { authorization: { ...authorization(), ...getAuthHeaders() } },
    }),
    // It sends a sign of life each minute. Two may be missed.
    idleTimeout: 150_000,
    confirmsStarts: true,
    refusesKeys: (payload) => /UnauthorizedException"/.test(JSON.stringify(payload)),
    renewKeys,
  };
}
