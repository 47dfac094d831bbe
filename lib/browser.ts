/**
 * Whether the browser lacks APIs that the client needs. Browsers without ES modules never get this
 * far: the HTML page shows them a notice itself.
 */
export const isLegacyBrowser = () =>
  !('ResizeObserver' in window && 'at' in Array.prototype && 'hasOwn' in Object);
