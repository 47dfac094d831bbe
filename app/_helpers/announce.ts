/** Long enough for a screen reader that is busy to read a message to its end. */
const KEPT_FOR = 10_000;

let region: HTMLElement | undefined;

/**
 * The one live region. Screen readers only report what changes in a region that was there before, so
 * it must outlive every screen. Its shadow root keeps texts that are on screen anyway from being
 * found twice.
 */
function liveRegion(): HTMLElement {
  if (region?.isConnected) return region;
  region = document.createElement('div');
  region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden;';
  const messages = document.createElement('div');
  messages.setAttribute('aria-live', 'polite');
  region.attachShadow({ mode: 'open' }).append(messages);
  document.body.append(region);
  return region;
}

/** Has a screen reader say this once it has finished its sentence. */
export function announce(text: string): void {
  const host = liveRegion();
  // Dialogs and menus hide everything around them.
  host.inert = false;
  host.removeAttribute('aria-hidden');
  const message = document.createElement('p');
  message.textContent = text;
  host.shadowRoot?.firstElementChild?.append(message);
  setTimeout(() => message.remove(), KEPT_FOR);
}

/**
 * A `ref` for an element that appears with its text, such as "No results found": has it read out.
 * Give the element no live role of its own, or it may be read twice.
 */
export const announced = (element: HTMLElement | null): void => {
  if (element?.textContent) announce(element.textContent);
};

/** Announces each screen by its title. Returns a function that stops it. */
export function announceTitles(): () => void {
  liveRegion();
  let last = document.title;
  const observer = new MutationObserver(() => {
    if (document.title === last) return;
    last = document.title;
    announce(last);
  });
  observer.observe(document.head, { childList: true, characterData: true, subtree: true });
  return () => observer.disconnect();
}
