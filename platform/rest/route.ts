import type { IncomingHttpHeaders } from 'node:http';
import type { Context } from '../context';
import type { Store } from '../store';
import type { Body } from './body';
import { Reply } from './send';

export interface Call extends Body {
  store: Store;
  /** Who asks; undefined without valid keys. */
  caller: Context | undefined;
  /** The parts of the path that the route's pattern names, such as ":id". */
  params: Record<string, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
}

export type Handler = (call: Call) => unknown;

export interface Route {
  method: string;
  pattern: RegExp;
  /** Query entries without which the address belongs to somebody else. */
  query: URLSearchParams;
  handle: Handler;
}

/**
 * A route such as `route('GET /su/:id/sessions/0.json', handler)`: ":name" stands for one path
 * segment, and a query such as "?method=POST" must be present.
 */
export function route(description: string, handle: Handler): Route {
  const [method = '', address = ''] = description.split(' ');
  const [path = '', query] = address.split('?');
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
  return (call) =>
    call.caller ? handle(call, call.caller) : new Reply(401, { error: 'Please sign in' });
}
