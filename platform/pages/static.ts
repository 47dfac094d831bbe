import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import sirv from 'sirv';

/** Middleware that serves a page request or calls `next`. */
export type Pages = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

/** Names in this folder carry a hash of their content. */
const ASSETS = '/assets/';

/** Serves the built client's files, falling back to index.html for client-side routes. */
export function staticPages(folder: string): Pages {
  // `dev` looks files up per request, so that the folder can be rebuilt while the server runs.
  const files = sirv(folder, {
    dev: true,
    etag: true,
    extensions: [],
    setHeaders: (response, path) =>
      response.setHeader(
        'Cache-Control',
        path.startsWith(ASSETS) ? 'public, max-age=31536000, immutable' : 'no-store',
      ),
  });
  const index = sirv(folder, { dev: true, single: true, ignores: false });

  return (request, response, next) => {
    // sirv throws on a range such as "bytes=5-2", and the client's files are always loaded whole.
    const { range, ...headers } = request.headers;
    request.headers = headers;
    const pass = () => {
      if (range) request.headers.range = range;
      next();
    };
    files(request, response, () =>
      isPageRequest(request) ? index(request, response, pass) : pass(),
    );
  };
}

/** Only navigations fall back to index.html; a missing asset or API path must not. */
function isPageRequest({ url = '/', headers }: IncomingMessage): boolean {
  const [path = '/'] = url.split('?');
  if (path.startsWith(ASSETS) || path.endsWith('.json')) return false;
  return !extname(path) || /text\/html/.test(headers.accept ?? '');
}
