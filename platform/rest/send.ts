/*
 * Writes a route's result to the HTTP response: a Reply holds status, body and headers, and
 * sendReply adds default headers and the JSON encoding.
 */
import type { ServerResponse } from 'node:http';

/** A response with status and headers. Routes may also return a plain value (JSON, status 200). */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: unknown,
    readonly headers: Record<string, string | string[]> = {},
  ) {}
}

export function sendReply(response: ServerResponse, reply: Reply): void {
  const { status, body, headers } = reply;
  const isRaw = typeof body === 'string' || Buffer.isBuffer(body);
  response.writeHead(status, {
    'Content-Type': 'application/json; charset=utf-8',
    'Cache-Control': 'no-store',
    ...headers,
  });
  // Null and undefined become "{}", while an empty string is raw and stays an empty body.
  response.end(isRaw ? body : JSON.stringify(body ?? {}));
}

export function sendJSON(response: ServerResponse, body: unknown, status = 200): void {
  sendReply(response, new Reply(status, body));
}
