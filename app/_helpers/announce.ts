/** Long enough for a screen reader that is busy to read a message to its end. */
const KEPT_FOR = 10_000;

interface LiveRegion {
  host: HTMLElement;
  messages: HTMLElement;
}

let region: LiveRegion | undefined;

/**
 * The one live region. Screen readers only report what changes in a region that was there before, so
 * it outlives every screen. The closed shadow root keeps its copies of texts out of any search for
 * what is on screen.
 */
function liveRegion(): LiveRegion {
  if (region?.host.isConnected) return region;
  const host = document.createElement('div');
  // At the top, since below the app it would give the whole page a scrollbar.
  host.style.cssText = 'position: absolute; top: 0; width: 1px; height: 1px; overflow: hidden;';
  const messages = document.createElement('div');
  messages.setAttribute('aria-live', 'polite');
  host.attachShadow({ mode: 'closed' }).append(messages);
  // Beside the body, of which an open dialog or menu hides everything else.
  document.documentElement.append(host);
  region = { host, messages };
  return region;
}

/** Has a screen reader say this once it has finished its sentence. */
export function announce(text: string): void {
  const { messages } = liveRegion();
  const message = document.createElement('p');
  message.textContent = text;
  messages.append(message);
  setTimeout(() => message.remove(), KEPT_FOR);
}

/** The text with a break between its lines, which `textContent` would run together. */
const linesOf = (element: HTMLElement) =>
  // biome-ignore lint/performance/useDomNodeTextContent: only this knows where lines end
  (element.innerText ?? element.textContent).trim().replace(/\s*\n\s*/g, '\n');

/**
 * A `ref` for an element that appears with its text, such as "No results found": has it read out. A
 * role of "status" would only report later changes; one of "alert" needs no help.
 */
export const announced = (element: HTMLElement | null): void => {
  const text = element && linesOf(element);
  if (text) announce(text);
};

/**
 * Announces each screen by its title. A title with a `data-fallback` only fills the time until the
 * screen has loaded. Returns a function that stops it.
 */
export function announceTitles(): () => void {
  liveRegion();
  // The page has no title when a screen reader says that it is loaded.
  let last = '';
  // Said already, by the name of the post or dialog that has taken the focus.
  let focused: string | null = null;
  const noteFocus = ({ target }: FocusEvent) => {
    if (!(target instanceof Element)) return;
    const label = document.getElementById(target.getAttribute('aria-labelledby') ?? '');
    focused = label?.textContent || target.ariaLabel;
  };
  const observer = new MutationObserver(() => {
    const isFallback = document.head.querySelector('title')?.hasAttribute('data-fallback');
    if (isFallback || document.title === last) return;
    last = document.title;
    if (last !== focused) announce(last);
  });
  observer.observe(document.head, { childList: true, characterData: true, subtree: true });
  document.addEventListener('focusin', noteFocus);
  return () => {
    observer.disconnect();
    document.removeEventListener('focusin', noteFocus);
  };
}
