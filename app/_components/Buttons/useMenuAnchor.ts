import { type MouseEvent, useEffect, useState } from 'react';

/** The clicked element that an open menu hangs from; null while the menu is closed. */
export function useMenuAnchor() {
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);

  // A redraw may have replaced the very element that was clicked; a menu can't hang from that.
  useEffect(() => {
    if (anchor && !anchor.isConnected) setAnchor(null);
  }, [anchor]);

  const open = (event: MouseEvent<HTMLElement>) => {
    event.stopPropagation();
    setAnchor(event.currentTarget);
  };
  return { anchor, open, close: () => setAnchor(null) };
}
