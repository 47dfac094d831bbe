import type { IncomingHttpHeaders } from 'node:http';
import type { Context } from '../context';
import type { Store } from '../store';
import type { Body } from './body';
import { Reply } from './send';

export interface Call extends Body {
  store: Store;
  publish: Context['publish'];
  /** Undefined if the request has no valid session keys. */
  caller: Context | undefined;
  /** Path parameters, such as ":id". */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
}

export interface Handler {
  (call: Call): unknown;
  /** Only these may take files. */
  isForMembers?: boolean;
}

export interface Route {
  method: string;
  pattern: RegExp;
  /** Query parameters that must be present for the route to match. */
  query: URLSearchParams;
  handle: Handler;
}

/**
 * Defines a route, e.g. `route('GET /su/:id/sessions/0.json', handler)`. ":name" matches one path
 * segment, and a query such as "?method=POST" must be present.
 */
export function route(description: string, handle: Handler): Route {
  const [method = '', target = ''] = description.split(' ');
  const [path = '', query] = target.split('?');
  const source = path.replace(/[.]/g, '\\.').replace(/:(\w+)/g, '(?<$1>[^/]+?)');
  return { method, pattern: new RegExp(`^${source}$`), query: new URLSearchParams(query), handle };
}

export function matches(route: Route, method: string, url: URL): boolean {
  return (
    route.method === method &&
    route.pattern.test(url.pathname) &&
    [...route.query].every(([name, value]) => url.searchParams.get(name) === value)
  );
}

/** Wraps a handler so that only signed-in members reach it. */
export function signedIn(handle: (call: Call, caller: Context) => unknown): Handler {
  const handler: Handler = (call) =>
    call.caller ? handle(call, call.caller) : new Reply(401, { error: 'Please sign in' });
  return Object.assign(handler, { isForMembers: true });
}
