import { isComposing } from 'app/_helpers/isComposing';
import { STAND_IN } from 'app/_helpers/isFocusLost';
import { moveToasts } from '../ToastNotifications/keepClear';

/** Marks elements that stay interactive while a dialog is open, such as toasts. */
export const ABOVE_DIALOGS = 'data-above-dialogs';

interface Overlay {
  element: HTMLElement;
  /** What had the focus before, and gets it back. */
  opener: Element | null;
  /** The first that is left gets it if the dialog's action has removed the opener, say with its row. */
  holders: HTMLElement[];
  onEscape: () => void;
}

/** The open dialogs of all providers, in the order in which they were opened. */
const overlays: Overlay[] = [];
const inertElements = new Set<HTMLElement>();

/** Makes everything below the top dialog inert: no focus, no clicks, hidden from screen readers. */
function updateInert() {
  const top = overlays.at(-1)?.element;
  for (const element of inertElements) element.inert = false;
  inertElements.clear();
  for (const element of top ? document.body.children : []) {
    const isBelow = top && element.compareDocumentPosition(top) & Node.DOCUMENT_POSITION_FOLLOWING;
    if (!isBelow || !(element instanceof HTMLElement)) continue;
    if (element.inert || element.hasAttribute(ABOVE_DIALOGS)) continue;
    element.inert = true;
    inertElements.add(element);
  }
}

function lockScroll(isLocked: boolean) {
  const { style, clientWidth } = document.documentElement;
  const hasScrollbar = isLocked && window.innerWidth > clientWidth;
  style.overflow = isLocked ? 'hidden' : '';
  style.scrollbarGutter = hasScrollbar ? 'stable' : '';
}

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented || isComposing(event)) return;
  overlays.at(-1)?.onEscape();
}

/** What can take the focus around an element, from the inside out. */
function holdersOf(element: Element | null): HTMLElement[] {
  const holder = element?.parentElement?.closest<HTMLElement>('[tabindex]');
  return holder ? [holder, ...holdersOf(holder)] : [];
}

function focusHolder(holders: HTMLElement[]) {
  const holder = holders.find((one) => one.isConnected);
  if (!holder) return;
  // The screen may know a better place than what is far around the opener.
  if (holder !== holders[0]) {
    holder.setAttribute(STAND_IN, '');
    holder.addEventListener('blur', () => holder.removeAttribute(STAND_IN), { once: true });
  }
  holder.focus({ preventScroll: true });
}

/** Dialogs that were opened from something that closes return the focus to where that came from. */
export function replaceOpener(closing: Element, opener: Element | null) {
  for (const overlay of overlays) {
    if (!closing.contains(overlay.opener) && !closing.contains(overlay.holders[0] ?? null))
      continue;
    overlay.opener = opener;
    overlay.holders = holdersOf(opener);
  }
}

/** The same link in a list that was rendered anew, as after a visit to another screen. */
const renewed = (link: HTMLElement, place: ParentNode | null) =>
  place?.querySelector<HTMLElement>(`a[href="${CSS.escape(link.getAttribute('href') ?? '')}"]`);

/**
 * For a part of the screen that closes: whatever opened it gets the focus, after any dialog above. If
 * that is gone too, such as the row of a deleted post, the focus stays in this place.
 */
export function returnFocus(closing: HTMLElement, opener: Element | null) {
  if (!(opener instanceof HTMLElement)) return;
  const target = opener.isConnected ? opener : (renewed(opener, closing.parentNode) ?? closing);
  replaceOpener(closing, target);
  const active = document.activeElement;
  if (active === document.body || closing.contains(active)) target.focus();
}

/** Registers a dialog as the top one. The returned function removes it and restores the focus. */
export function pushOverlay(element: HTMLElement, opener: Element | null, onEscape: () => void) {
  const overlay: Overlay = { element, opener, holders: holdersOf(opener), onEscape };
  if (!overlays.length) {
    lockScroll(true);
    document.addEventListener('keydown', onKeyDown);
  }
  overlays.push(overlay);
  updateInert();

  return () => {
    const wasTop = overlays.at(-1) === overlay;
    overlays.splice(overlays.indexOf(overlay), 1);
    replaceOpener(element, overlay.opener);
    updateInert();
    if (!overlays.length) {
      lockScroll(false);
      document.removeEventListener('keydown', onKeyDown);
    }
    if (wasTop && overlay.opener instanceof HTMLElement) {
      if (overlay.opener.isConnected) overlay.opener.focus();
      else focusHolder(overlay.holders);
    }
    // The dialog stays for a moment, to fade out.
    moveToasts(element);
  };
}
