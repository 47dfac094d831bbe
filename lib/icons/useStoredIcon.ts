import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { getIcon, loadIcon, subscribeToIcons } from './iconStore';
import { type IconStyle, iconInStyle } from './iconStyle';

/** Loads the icon for a stored key. Returns undefined while loading, null if there is none. */
export function useStoredIcon(key: string | null | undefined, style: IconStyle = 'regular') {
  const outlines = useSyncExternalStore(subscribeToIcons, () => (key ? getIcon(key) : null));
  useEffect(() => {
    if (key) void loadIcon(key);
  }, [key]);
  return useMemo(
    () => outlines && iconInStyle(style, outlines.solid, outlines.regular),
    [outlines, style],
  );
}
