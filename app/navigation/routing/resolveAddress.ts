import { generatePath } from 'react-router-dom';
import { matchAddress, type RouteParams } from './matchAddress';
import { type GuardedRoute, routeSwitch } from './routeSwitch';

/** Where an address leads: on to another address, or to a screen with the address's parameters. */
export type Destination = { redirectTo: string } | { route: GuardedRoute; params: RouteParams };

/** Serves the addresses that plugins define, and reports the rest. */
const everythingElse: GuardedRoute = { path: [], screen: 'DefaultPrivateRoute' };

export function resolveAddress(pathname: string): Destination {
  for (const entry of routeSwitch) {
    if ('to' in entry) {
      const params = matchAddress(entry.from, pathname, { isPrefix: true });
      if (params) return { redirectTo: generatePath<string>(entry.to, params) };
    } else {
      for (const pattern of entry.path) {
        const params = matchAddress(pattern, pathname, entry);
        if (params) return { route: entry, params };
      }
    }
  }
  return { route: everythingElse, params: {} };
}
