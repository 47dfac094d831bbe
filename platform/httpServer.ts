import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import compression from 'compression';
import { sendJSON } from './rest/send';

type Handler = (request: IncomingMessage, response: ServerResponse) => Promise<void>;

type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

// The library's types demand Express's request and response, but it only uses Node's.
const compress = compression({
  // A byte range refers to the uncompressed file.
  filter: (request, response) => !request.headers.range && compression.filter(request, response),
}) as Middleware;

const KEEP_ALIVE = 75_000;

/**
 * An HTTP server that compresses its responses and survives any error in `handle`.
 * Only paths reach the handler: targets such as "*" or "http://host/" are rejected.
 */
export function createHTTPServer(handle: Handler): Server {
  const server = createServer((request, response) => {
    response.setHeader('X-Content-Type-Options', 'nosniff');
    if (!request.url?.startsWith('/')) return sendJSON(response, { error: 'Bad request' }, 400);

    compress(request, response, () =>
      handle(request, response).catch((error) => {
        // The client hung up, which is no fault of the server.
        if (request.socket.destroyed) return;
        console.error(`${request.method} ${request.url?.split('?')[0]} failed:`, error);
        if (response.headersSent) response.destroy();
        else sendJSON(response, { error: 'Internal error' }, 500);
      }),
    );
  });
  // By default the server closes idle connections so soon that a request can cross the closing.
  server.keepAliveTimeout = KEEP_ALIVE;
  return server;
}

/** The request's URL on this origin. `new URL(path, origin)` would read "//host/x" as a host. */
export const urlOn = (origin: string, { url = '/' }: IncomingMessage) => new URL(origin + url);
