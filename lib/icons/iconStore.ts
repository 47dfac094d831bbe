import { fetchIcon, hasIcon } from 'virtual:stored-icons';
import { faSolarSystem, faUserCrown, faUserCrownRegular } from './customIcons';
import type { Outlines } from './iconStyle';
import { systemIcons } from './systemIcons';

const cache = new Map<string, Outlines>([
  ...Object.entries(systemIcons),
  ['faSolarSystem', { solid: faSolarSystem }],
  ['faUserCrown', { solid: faUserCrown, regular: faUserCrownRegular }],
]);
const inFlight = new Set<string>();
const listeners = new Set<() => void>();

export const isIcon = (name: string) => cache.has(name) || hasIcon(name);

/** Returns an icon if it is already loaded. */
export const getIcon = (name: string) => cache.get(name);

/** Fetches an icon unless it is cached or in flight. After a failure the next call retries. */
export async function loadIcon(name: string) {
  if (cache.has(name) || inFlight.has(name)) return;
  inFlight.add(name);
  try {
    cache.set(name, await fetchIcon(name));
    for (const notify of listeners) notify();
  } catch (error) {
    console.log(error);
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
