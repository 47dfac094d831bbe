import type { MouseEvent } from 'react';

/** Whether a click on a link is left to the browser, which opens the page in another tab or window. */
export const opensNewTab = ({ metaKey, ctrlKey, shiftKey, altKey }: MouseEvent) =>
  metaKey || ctrlKey || shiftKey || altKey;
