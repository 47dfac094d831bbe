import { type MouseEvent, useEffect, useState } from 'react';

/** The clicked element that an open menu is anchored to; null while the menu is closed. */
export function useMenuAnchor() {
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);

  // A re-render may have replaced the clicked element, and a detached node can't be an anchor.
  useEffect(() => {
    if (anchor && !anchor.isConnected) setAnchor(null);
  }, [anchor]);

  const open = (event: MouseEvent<HTMLElement>) => {
    event.stopPropagation();
    setAnchor(event.currentTarget);
  };
  return { anchor, open, close: () => setAnchor(null) };
}
