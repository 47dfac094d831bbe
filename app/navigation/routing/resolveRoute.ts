import { generatePath } from 'react-router-dom';
import { matchRoute, type RouteParams } from './matchRoute';
import { type GuardedRoute, routeSwitch } from './routeSwitch';

/** What a path resolves to: a redirect, or a route with its params. */
export type Destination = { redirectTo: string } | { route: GuardedRoute; params: RouteParams };

/** The catch-all route, for paths that plugins define and for unknown ones. */
const everythingElse: GuardedRoute = { path: [], screen: 'DefaultPrivateRoute' };

export function resolveRoute(pathname: string): Destination {
  for (const entry of routeSwitch) {
    if ('to' in entry) {
      const params = matchRoute(entry.from, pathname, { isPrefix: true });
      if (params) return { redirectTo: generatePath<string>(entry.to, params) };
    } else {
      for (const pattern of entry.path) {
        const params = matchRoute(pattern, pathname, entry);
        if (params) return { route: entry, params };
      }
    }
  }
  return { route: everythingElse, params: {} };
}

/** Whether a screen or a redirect takes this path, so that no plugin can have it. */
export function hasOwnRoute(pathname: string) {
  const destination = resolveRoute(pathname);
  return 'redirectTo' in destination || destination.route !== everythingElse;
}
