import { useCallback } from 'react';

/** Copies a text to the clipboard, also in web views that lack the newer clipboard interface. */
export function useCopyToClipboard({ string }: { string: string }) {
  const copy = useCallback(() => {
    const before = document.activeElement;
    const area = document.createElement('textarea');
    area.value = string;
    area.style.cssText = 'position: fixed; opacity: 0';
    // An open dialog pulls the focus back from whatever lies outside it.
    (before?.closest('[role="dialog"]') ?? document.body).append(area);
    area.focus();
    area.select();
    try {
      const copied = document.execCommand('copy');
      console.log(`Copying text command was ${copied ? 'successful' : 'unsuccessful'}`);
    } catch {
      console.log('Oops, unable to copy');
    }
    area.remove();
    if (before instanceof HTMLElement) before.focus();
  }, [string]);
  return { copy };
}
