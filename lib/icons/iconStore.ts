import { pieces } from 'virtual:icon-pieces';
import { faSolarSystem, faUserCrown, faUserCrownRegular } from './drawnIcons';
import type { IconSet } from './findIcon';
import { systemIcons } from './systemIcons';

/** Every icon that has arrived; a new object after each piece, so that readers notice. */
let current: IconSet = {
  solid: { ...systemIcons.solid, faSolarSystem, faUserCrown },
  regular: { ...systemIcons.regular, faUserCrown: faUserCrownRegular },
};
const arrived = new Set<string>();
const underWay = new Map<string, Promise<void>>();
const listeners = new Set<() => void>();

const pieceOf = (name: string) => name.slice(2, 5);

async function load(piece: string) {
  try {
    const { solid, regular } = (await pieces[piece]?.()) ?? { solid: {}, regular: {} };
    current = {
      solid: { ...solid, ...current.solid },
      regular: { ...regular, ...current.regular },
    };
    arrived.add(piece);
    for (const notify of listeners) notify();
  } catch (error) {
    console.log(error);
  } finally {
    underWay.delete(piece);
  }
}

/** Fetches what these names need; after a failure the next call tries again. */
export function loadIcons(names: string[]) {
  for (const piece of new Set(names.map(pieceOf))) {
    if (!arrived.has(piece) && !underWay.has(piece)) underWay.set(piece, load(piece));
  }
}

/** Whether all that could answer to these names is there. */
export const areIconsLoaded = (names: string[]) =>
  names.every((name) => arrived.has(pieceOf(name)));

export const currentIcons = () => current;

export function subscribeToIcons(notify: () => void) {
  listeners.add(notify);
  return () => {
    listeners.delete(notify);
  };
}
