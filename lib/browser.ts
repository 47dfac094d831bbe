function parses(pattern: string) {
  try {
    return Boolean(new RegExp(pattern));
  } catch {
    return false;
  }
}

/**
 * Whether the browser lacks what the client needs. Safari before 16.4 can't parse a lookbehind, and
 * then none of the file around it: keep them out of what the first screens load, so that the notice
 * can show. Browsers without ES modules never get this far; the HTML page has a notice of its own.
 */
export const isLegacyBrowser = () =>
  !('ResizeObserver' in window && 'toSorted' in Array.prototype && parses('(?<=a)b'));
