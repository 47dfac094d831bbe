import {
  type ClientRequest,
  request as httpRequest,
  type IncomingMessage,
  type ServerResponse,
} from 'node:http';
import { request as httpsRequest } from 'node:https';
import type { Duplex } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { createHTTPServer, urlOn } from './httpServer';
import { listen, stop } from './listen';
import { servePage } from './pages/servePage';
import type { Pages } from './pages/static';
import { readJSON } from './rest/body';
import { sendJSON } from './rest/send';

interface Options {
  port: number;
  /** URL of the platform's server. */
  target: string;
  pages: Pages;
}

/** Serves the client's pages and proxies all other requests and the socket to a real server. */
export async function serveForRealServer({ port, target, pages }: Options) {
  const forward = forwarder(new URL(target));

  const proxy = async (request: IncomingMessage, response: ServerResponse) => {
    const call = forward(request);
    response.on('close', () => call.destroy());
    request.pipe(call);
    const upstream = await responseTo(call);
    if (upstream.statusCode === 200 && request.url?.startsWith('/app_settings.json')) {
      return sendJSON(response, withProxiedGraphQL(await readJSON(upstream), url));
    }
    response.writeHead(upstream.statusCode ?? 502, upstream.headers);
    await pipeline(upstream, response);
  };

  const server = createHTTPServer(async (request, response) => {
    if (isForPage(request) && (await servePage(pages, request, response))) return;
    await proxy(request, response).catch(({ message }) => {
      if (response.headersSent) response.destroy();
      else sendJSON(response, { error: message }, 502);
    });
  });

  server.on('upgrade', (request: IncomingMessage, socket: Duplex) => {
    // Node removes its own error listener from an upgraded socket.
    socket.on('error', () => socket.destroy());
    if (request.url?.startsWith('/graphql')) joinSockets(forward(request), socket);
    else socket.destroy();
  });
  const url = await listen(server, port);
  return { url, close: () => stop(server) };
}

function responseTo(call: ClientRequest): Promise<IncomingMessage> {
  return new Promise((resolve, reject) => {
    call.on('response', resolve);
    call.on('error', reject);
    call.on('close', () => reject(new Error('The server closed the connection')));
  });
}

function forwarder({ origin, host, protocol }: URL) {
  const send = protocol === 'https:' ? httpsRequest : httpRequest;
  return (request: IncomingMessage) =>
    send(urlOn(origin, request), {
      method: request.method,
      headers: {
        ...request.headers,
        host,
        'accept-encoding': 'identity',
        ...(request.headers.origin && { origin }),
      },
    });
}

/**
 * URLs that the browser opens directly but that belong to the server, not the client. The web
 * server's configuration in README.md lists them too.
 */
const SERVER_PAGES = new RegExp(
  [
    '^/login\\?.*method=POST',
    '^/(csv_of_analytics|files|get_shortcut_icon|metadata|streams|verify_email|views|zip)\\b',
    '^/[^/?]+/views/iframe/',
    '^[^?]+\\.(ics|json)\\b',
  ].join('|'),
);

/** Pages and assets are served locally; API requests go to the server. */
function isForPage({ method, url = '/', headers }: IncomingMessage): boolean {
  return method === 'GET' && !SERVER_PAGES.test(url) && !headers['x-requested-with'];
}

/** Points GraphQL at this proxy too, since the server's CORS rules may not allow our origin. */
function withProxiedGraphQL(document: unknown, url: string): unknown {
  const { app_settings, ...rest } = Object(document) as { app_settings?: object };
  return { ...rest, app_settings: app_settings && { ...app_settings, graphql_server: url } };
}

function joinSockets(call: ClientRequest, socket: Duplex): void {
  call.on('upgrade', ({ rawHeaders }, other, head) => {
    const lines = rawHeaders.flatMap((name, index) =>
      index % 2 ? [] : [`${name}: ${rawHeaders[index + 1]}`],
    );
    socket.write(['HTTP/1.1 101 Switching Protocols', ...lines, '', ''].join('\r\n'));
    socket.write(head);
    other.pipe(socket).pipe(other);
    other.on('error', () => socket.destroy());
    socket.on('close', () => other.destroy());
  });
  call.on('response', () => socket.destroy());
  call.on('error', () => socket.destroy());
  socket.on('close', () => call.destroy());
  call.end();
}
