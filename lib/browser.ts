/**
 * Whether the browser lacks what the client is built on. Browsers too old to run modules at all never
 * get here: the page itself tells their users.
 */
export const isLegacyBrowser = () =>
  !('ResizeObserver' in window && 'at' in Array.prototype && 'hasOwn' in Object);
