import { useEffect, useMemo } from 'react';
import { findIcon, findNearestIcon } from './findIcon';
import type { IconStyle } from './iconStyle';
import { systemIcons } from './systemIcons';
import { loadWholeIconSet, useWholeIconSet } from './wholeIconSet';

/** The icon under a stored key; undefined while it loads, null when there is none. */
export function useStoredIcon(key: string | null | undefined, style?: IconStyle) {
  const wholeSet = useWholeIconSet();
  const icon = useMemo(() => {
    if (!key) return null;
    const known = findIcon(systemIcons, key, style);
    if (known || !wholeSet) return known;
    return findNearestIcon(wholeSet, key, style) ?? null;
  }, [wholeSet, key, style]);
  const missing = icon === undefined;
  useEffect(() => {
    if (missing) loadWholeIconSet();
  }, [missing]);
  return icon;
}
