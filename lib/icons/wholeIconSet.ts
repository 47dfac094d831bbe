import { useSyncExternalStore } from 'react';
import { faSolarSystem, faUserCrown, faUserCrownRegular } from './drawnIcons';
import type { IconSet } from './findIcon';
import { systemIcons } from './systemIcons';

let current: IconSet | undefined;
let loading: Promise<void> | undefined;
const listeners = new Set<() => void>();

async function load() {
  try {
    const [{ fas }, { far }] = await Promise.all([
      import('@fortawesome/free-solid-svg-icons?whole'),
      import('@fortawesome/free-regular-svg-icons?whole'),
    ]);
    current = {
      solid: { ...fas, ...systemIcons.solid, faSolarSystem, faUserCrown },
      regular: { ...far, ...systemIcons.regular, faUserCrown: faUserCrownRegular },
    };
    for (const notify of listeners) notify();
  } catch (error) {
    console.log(error);
    loading = undefined;
  }
}

/** Fetches every icon there is, once for the page; after a failure the next call tries again. */
export function loadWholeIconSet() {
  loading ??= load();
  return loading;
}

function subscribe(notify: () => void) {
  listeners.add(notify);
  return () => {
    listeners.delete(notify);
  };
}

/** Every icon there is, once something has called for them. */
export const useWholeIconSet = () => useSyncExternalStore(subscribe, () => current);
