import { useEffect, useState } from 'react';

/** Milliseconds in which nobody reads a notice. */
const GLANCE = 1000;
const INTERVAL = 100;

/** The member is in another tab, or a dialog or menu takes the page below it from keys and screen readers. */
const isCovered = () =>
  document.hidden || document.querySelector('#app:is([inert], [aria-hidden=true])') !== null;

/**
 * Tells whether a notice on the page has been in plain sight: at all, and long enough to be read. What
 * else may hide it comes as `isHidden`.
 */
export function useSight<Notice extends object>(notice: Notice | null, isHidden: boolean) {
  const [seen, setSeen] = useState({ notice, isRead: true });
  const isShown = !notice || seen.notice === notice;
  const isRead = !notice || (isShown && seen.isRead);
  useEffect(() => {
    if (isRead || isHidden) return;
    let since: number | undefined;
    function look() {
      since = isCovered() ? undefined : (since ?? Date.now());
      if (since) setSeen({ notice, isRead: Date.now() - since >= GLANCE });
    }
    look();
    const timer = setInterval(look, INTERVAL);
    return () => clearInterval(timer);
  }, [notice, isRead, isHidden]);
  return { isShown, isRead };
}
