import { fetchIcon } from 'virtual:stored-icons';
import { onceBackOnline } from 'lib/backOnline';
import { faSolarSystem, faUserCrown, faUserCrownRegular } from './customIcons';
import { iconAliases } from './iconAliases';
import type { Outlines } from './iconStyle';
import { nearestName } from './nearestName';
import { systemIcons } from './systemIcons';

/** Keys come from the server and end up in a script's URL. A long one would take seconds to shorten. */
const ICON_NAME = /^fa[A-Za-z\d]{1,99}$/;

/** By icon name or stored key; null if no icon matches it. */
const cache = new Map<string, Outlines | null>([
  ...Object.entries(systemIcons),
  ['faSolarSystem', { solid: faSolarSystem }],
  ['faUserCrown', { solid: faUserCrown, regular: faUserCrownRegular }],
]);
const inFlight = new Set<string>();
const listeners = new Set<() => void>();
let postponed: Promise<unknown> | undefined;

/** Delays icon requests until the promise resolves, to keep the connection free for content. */
export function postponeIcons(until: Promise<unknown>) {
  postponed = until;
}

const nameOf = (key: string) => iconAliases[key] ?? key;

/** The icon for a stored key: undefined until it is loaded, null if there is none. */
export const getIcon = (key: string) => (ICON_NAME.test(key) ? cache.get(nameOf(key)) : null);

/** Most keys name an icon, so the long list of names is loaded only after a miss. */
async function fetchNearest(key: string) {
  try {
    return await fetchIcon(nameOf(key));
  } catch {
    const { iconNames } = await import('virtual:stored-icon-names');
    const name = nearestName(key, (name) => Boolean(cache.get(name)) || iconNames.has(name));
    return name ? (cache.get(name) ?? fetchIcon(name)) : null;
  }
}

/** Fetches an icon unless it is cached or in flight. After a failure it waits for the line. */
export async function loadIcon(key: string) {
  const name = nameOf(key);
  if (getIcon(key) !== undefined || inFlight.has(name)) return;
  inFlight.add(name);
  try {
    await postponed;
    cache.set(name, await fetchNearest(key));
    for (const notify of listeners) notify();
  } catch (error) {
    console.log(error);
    onceBackOnline(() => void loadIcon(key));
  } finally {
    inFlight.delete(name);
  }
}

export function subscribeToIcons(notify: () => void) {
  listeners.add(notify);
  return () => {
    listeners.delete(notify);
  };
}
