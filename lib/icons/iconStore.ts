import { fetchIcon, hasIcon } from 'virtual:stored-icons';
import { faSolarSystem, faUserCrown, faUserCrownRegular } from './drawnIcons';
import type { Outlines } from './iconStyle';
import { systemIcons } from './systemIcons';

const atHand = new Map<string, Outlines>([
  ...Object.entries(systemIcons),
  ['faSolarSystem', { solid: faSolarSystem }],
  ['faUserCrown', { solid: faUserCrown, regular: faUserCrownRegular }],
]);
const underWay = new Set<string>();
const listeners = new Set<() => void>();

export const isIcon = (name: string) => atHand.has(name) || hasIcon(name);

/** An icon that has arrived. */
export const getIcon = (name: string) => atHand.get(name);

/** Fetches an icon unless it is there; after a failure the next call tries again. */
export async function loadIcon(name: string) {
  if (atHand.has(name) || underWay.has(name)) return;
  underWay.add(name);
  try {
    atHand.set(name, await fetchIcon(name));
    for (const notify of listeners) notify();
  } catch (error) {
    console.log(error);
  } finally {
    underWay.delete(name);
  }
}

export function subscribeToIcons(notify: () => void) {
  listeners.add(notify);
  return () => {
    listeners.delete(notify);
  };
}
