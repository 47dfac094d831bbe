import { useCallback } from 'react';

/** `copy` returns whether it succeeded. It also works in web views that lack the Clipboard API. */
export function useCopyToClipboard({ string }: { string: string }) {
  const copy = useCallback(() => {
    const before = document.activeElement;
    const area = document.createElement('textarea');
    area.value = string;
    area.style.cssText = 'position: fixed; opacity: 0';
    // An open dialog traps focus, so the textarea has to be inside it.
    (before?.closest('[role="dialog"]') ?? document.body).append(area);
    area.focus();
    area.select();
    try {
      const copied = document.execCommand('copy');
      console.log(`Copying text command was ${copied ? 'successful' : 'unsuccessful'}`);
      return copied;
    } catch {
      console.log('Oops, unable to copy');
      return false;
    } finally {
      area.remove();
      if (before instanceof HTMLElement) before.focus();
    }
  }, [string]);
  return { copy };
}
