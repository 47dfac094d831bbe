import { useEffect, useState } from 'react';

/** Milliseconds in which nobody reads a notice. */
const GLANCE = 1000;
const INTERVAL = 100;

/** The member is in another tab, or a dialog or menu takes the page below it from keys and screen readers. */
const isCovered = () =>
  document.hidden || document.querySelector('#app:is([inert], [aria-hidden=true])') !== null;

/**
 * Tells whether a notice on the page has been in plain sight long enough to be read. What else may hide it
 * comes as `isHidden`.
 */
export function useSight<Notice extends object>(notice: Notice | null, isHidden: boolean): boolean {
  const [lastRead, setLastRead] = useState(notice);
  const isRead = !notice || lastRead === notice;
  useEffect(() => {
    if (isRead || isHidden) return;
    let since: number | undefined;
    const timer = setInterval(() => {
      since = isCovered() ? undefined : (since ?? Date.now());
      if (since && Date.now() - since >= GLANCE) setLastRead(notice);
    }, INTERVAL);
    return () => clearInterval(timer);
  }, [notice, isRead, isHidden]);
  return isRead;
}
