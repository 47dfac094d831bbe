/** Marks what stays in reach while a dialog is open, such as toasts. */
export const ABOVE_DIALOGS = 'data-above-dialogs';

interface Overlay {
  element: HTMLElement;
  /** What had the focus before, and gets it back. */
  opener: Element | null;
  onEscape: () => void;
}

/** The open dialogs of all providers, in the order in which they were opened. */
const overlays: Overlay[] = [];
const resting = new Set<HTMLElement>();

/** Puts everything below the top dialog to rest: no focus, no clicks, silent to screen readers. */
function settle() {
  const top = overlays.at(-1)?.element;
  for (const element of resting) element.inert = false;
  resting.clear();
  for (const element of top ? document.body.children : []) {
    const isBelow = top && element.compareDocumentPosition(top) & Node.DOCUMENT_POSITION_FOLLOWING;
    if (!isBelow || !(element instanceof HTMLElement)) continue;
    if (element.inert || element.hasAttribute(ABOVE_DIALOGS)) continue;
    element.inert = true;
    resting.add(element);
  }
}

function holdPage(held: boolean) {
  const { style, clientWidth } = document.documentElement;
  const hasScrollbar = held && window.innerWidth > clientWidth;
  style.overflow = held ? 'hidden' : '';
  style.scrollbarGutter = hasScrollbar ? 'stable' : '';
}

function pressed(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
  overlays.at(-1)?.onEscape();
}

/** Makes a dialog the top one. The returned function takes it away and gives the focus back. */
export function raiseOverlay(element: HTMLElement, opener: Element | null, onEscape: () => void) {
  const overlay: Overlay = { element, opener, onEscape };
  if (!overlays.length) {
    holdPage(true);
    document.addEventListener('keydown', pressed);
  }
  overlays.push(overlay);
  settle();

  return () => {
    const wasTop = overlays.at(-1) === overlay;
    overlays.splice(overlays.indexOf(overlay), 1);
    for (const other of overlays) if (element.contains(other.opener)) other.opener = overlay.opener;
    settle();
    if (!overlays.length) {
      holdPage(false);
      document.removeEventListener('keydown', pressed);
    }
    if (wasTop && overlay.opener instanceof HTMLElement) overlay.opener.focus();
  };
}
