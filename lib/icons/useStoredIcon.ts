import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { getIcon, isIcon, loadIcon, subscribeToIcons } from './iconStore';
import { type IconStyle, iconInStyle } from './iconStyle';
import { nearestName } from './nearestName';

/** Loads the icon for a stored key. Returns undefined while loading, null if there is none. */
export function useStoredIcon(key: string | null | undefined, style: IconStyle = 'regular') {
  const name = useMemo(() => (key ? nearestName(key, isIcon) : undefined), [key]);
  const outlines = useSyncExternalStore(subscribeToIcons, () => (name ? getIcon(name) : undefined));
  useEffect(() => {
    if (name) void loadIcon(name);
  }, [name]);
  return useMemo(() => {
    if (!name) return null;
    return outlines && iconInStyle(style, outlines.solid, outlines.regular);
  }, [name, outlines, style]);
}
