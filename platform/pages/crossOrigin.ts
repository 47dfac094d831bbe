import type { IncomingMessage, ServerResponse } from 'node:http';

const DAY_SECONDS = '86400';

/** Adds CORS headers. Returns true if the request was a preflight and has been handled. */
export function handleCORS(request: IncomingMessage, response: ServerResponse): boolean {
  const { origin } = request.headers;
  if (!origin) return false;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Vary', 'Origin');
  if (request.method !== 'OPTIONS') return false;
  response.writeHead(204, {
    'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
    'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '',
    'Access-Control-Max-Age': DAY_SECONDS,
  });
  response.end();
  return true;
}
