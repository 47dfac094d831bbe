import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

/** Middleware that serves a page request or calls `next`. */
export type Pages = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
const COMPRESSIBLE = /^(text|image\/svg|application\/json)/;
const compress = promisify(gzip);

/** Serves the built client's files, falling back to index.html for client-side routes. */
export function staticPages(folder: string): Pages {
  const compressed = new Map<string, Buffer>();

  const send = async (
    request: IncomingMessage,
    response: ServerResponse,
    path: string,
    bytes: Buffer,
  ) => {
    const type = TYPES[extname(path)] ?? 'application/octet-stream';
    // Names under /assets/ carry a hash of their content.
    const isHashed = path.startsWith('/assets/');
    const headers: Record<string, string> = {
      'Content-Type': type,
      'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-store',
      Vary: 'Accept-Encoding',
    };
    let body = bytes;
    if (COMPRESSIBLE.test(type) && /\bgzip\b/.test(String(request.headers['accept-encoding']))) {
      body = compressed.get(path) ?? (await compress(bytes));
      if (isHashed) compressed.set(path, body);
      headers['Content-Encoding'] = 'gzip';
    }
    response.writeHead(200, { ...headers, 'Content-Length': String(body.length) });
    response.end(request.method === 'HEAD' ? undefined : body);
  };

  return (request, response, next) => {
    const path = pathOf(request);
    const serve = async () => {
      const file = path === '/' ? undefined : await readOrNothing(join(folder, path));
      if (file) return send(request, response, path, file);
      const index = isPageRequest(request, path)
        ? await readOrNothing(join(folder, 'index.html'))
        : undefined;
      return index ? send(request, response, '/index.html', index) : next();
    };
    serve().catch(next);
  };
}

/** The decoded path; `normalize` prevents path traversal. */
function pathOf({ url = '/' }: IncomingMessage): string {
  const path = url.split('?')[0] ?? '/';
  try {
    return normalize(decodeURIComponent(path));
  } catch {
    return path;
  }
}

/** Only navigations fall back to index.html; a missing asset or API path must not. */
function isPageRequest(request: IncomingMessage, path: string): boolean {
  if (path.startsWith('/assets/') || path.endsWith('.json')) return false;
  return !extname(path) || wantsHTML(request);
}

const wantsHTML = ({ headers }: IncomingMessage) => /text\/html/.test(headers.accept ?? '');

async function readOrNothing(path: string): Promise<Buffer | undefined> {
  return readFile(path).catch(() => undefined);
}
