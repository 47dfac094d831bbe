import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { findIcon, findNearestIcon, namesFor } from './findIcon';
import { areIconsLoaded, currentIcons, loadIcons, subscribeToIcons } from './iconStore';
import type { IconStyle } from './iconStyle';

/** The icon under a stored key; undefined while it loads, null when there is none. */
export function useStoredIcon(key: string | null | undefined, style?: IconStyle) {
  const icons = useSyncExternalStore(subscribeToIcons, currentIcons);
  const icon = useMemo(() => {
    if (!key) return null;
    const known = findIcon(icons, key, style);
    if (known || !areIconsLoaded(namesFor(key))) return known;
    return findNearestIcon(icons, key, style) ?? null;
  }, [icons, key, style]);
  const missing = icon === undefined;
  useEffect(() => {
    if (missing && key) loadIcons(namesFor(key));
  }, [missing, key]);
  return icon;
}
