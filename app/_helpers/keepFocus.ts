import { STAND_IN } from './isFocusLost';
import { nameOf } from './nameOf';
import { showFocus } from './scrollIntoView';

/**
 * Milliseconds that a screen has to choose a better place itself, and a short request to give back
 * the button that it has disabled.
 */
const PATIENCE = 300;

const CONTAINER =
  ':is(div, span, section, ul, ol)[tabindex="-1"]:not([role], [aria-label], [aria-labelledby])';
const CONTROL = 'a, button, input, textarea, [tabindex]';

interface Place {
  element: HTMLElement;
  /** Its neighbours. If it is removed, they are closest to where it was. */
  beside: (Element | null)[];
}

/** The control in use, then what it stands in, then the same of what opened its dialog or menu. */
let places: Place[] = [];
/** Where the last key was pressed. */
let pathname = '';
let timer: ReturnType<typeof setTimeout> | undefined;
/** Holds the focus until the control in use can take it back. */
let standIn: HTMLElement | undefined;
let isStandInMarked = false;
let isByKeyboard = false;

/**
 * Whether what has just happened was done by keyboard, or through a screen reader. Before `keepFocus`
 * has loaded, only the browser knows.
 */
export const actsByKeyboard = () =>
  isByKeyboard || Boolean(document.activeElement?.matches(':focus-visible'));

const isUsable = (element: HTMLElement) =>
  element.isConnected && !element.matches(':disabled') && !element.closest('[inert]');

/** Not another control, which a second press of the same key would hit. */
const isPlain = (element: Element | null): element is HTMLElement =>
  element instanceof HTMLElement && element.tabIndex < 0 && !element.hasAttribute('tabindex');

function dropStandIn() {
  standIn?.removeAttribute(STAND_IN);
  if (isStandInMarked) standIn?.removeAttribute('tabindex');
  standIn = undefined;
}

/**
 * Without a name, a container that gets the focus is read out with everything in it. So it is called
 * like what it stands in, as long as it has the focus.
 */
function nameContainer(container: Element | null) {
  if (!(container instanceof HTMLElement) || !container.matches(CONTAINER)) return;
  if (nameOf(container) && !container.querySelector(CONTROL)) return;
  const around = container.parentElement?.closest('[aria-label], [aria-labelledby]');
  container.ariaLabel = nameOf(around) || document.title;
  if (container.matches('div, span')) container.role = 'group';
  const forget = () => {
    container.removeAttribute('aria-label');
    if (container.matches('div, span')) container.removeAttribute('role');
  };
  container.addEventListener('blur', forget, { once: true });
}

function noteFocus() {
  const { activeElement } = document;
  nameContainer(activeElement);
  if (activeElement === standIn || activeElement === places[0]?.element) return;
  dropStandIn();
  const own: Place[] = [];
  for (let at = activeElement; at && at !== document.body; at = at.parentElement) {
    const isLayer = at.parentElement === document.body;
    const beside = isLayer ? [] : [at.nextElementSibling, at.previousElementSibling];
    if (at instanceof HTMLElement) own.push({ element: at, beside });
  }
  const layer = own.at(-1)?.element;
  const isAboveApp = layer && layer.id !== 'app';
  const below = isAboveApp ? places.filter(({ element }) => !layer.contains(element)) : [];
  places = [...own, ...below];
}

function takeFocus(element: HTMLElement): boolean {
  // It is empty, hidden or removed.
  if (!element.offsetHeight) return false;
  dropStandIn();
  standIn = element;
  isStandInMarked = isPlain(element);
  if (isStandInMarked) element.tabIndex = -1;
  element.setAttribute(STAND_IN, '');
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}

function focusNear() {
  clearTimeout(timer);
  timer = undefined;
  if (document.activeElement !== document.body) return;
  // Another screen starts at its top.
  if (location.pathname !== pathname) places = [];
  const near = places.flatMap(({ element, beside }) => [element, ...beside.filter(isPlain)]);
  [...near, ...document.querySelectorAll('main')].some(takeFocus);
}

const observer = new MutationObserver(() => {
  const control = places[0]?.element;
  if (!control) return;
  if (!isUsable(control)) timer ??= setTimeout(focusNear, PATIENCE);
  else if (standIn && document.activeElement === standIn) control.focus({ preventScroll: true });
});

/** Once the browser has moved the focus. Safari scrolls to it a frame later. */
const showFocusSoon = () =>
  requestAnimationFrame(() => {
    showFocus();
    requestAnimationFrame(showFocus);
  });

/** Follows the control in use from now on. */
function followControl(event: Event) {
  if (event instanceof KeyboardEvent && event.code === 'Tab') showFocusSoon();
  isByKeyboard = true;
  if (timer) focusNear();
  noteFocus();
  pathname = location.pathname;
  const attributeFilter = ['disabled', 'inert'];
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter });
  document.addEventListener('focusin', noteFocus);
}

function onPointerDown() {
  isByKeyboard = false;
  observer.disconnect();
  document.removeEventListener('focusin', noteFocus);
  dropStandIn();
  places = [];
}

/** A screen reader clicks without any key or pointer. */
function onClick(event: MouseEvent) {
  const { isTrusted, detail } = event;
  if (isTrusted && detail === 0) followControl(event);
}

/**
 * When the control that a member has pressed by keyboard or screen reader is removed or disabled, the
 * browser leaves the focus to the page, and their place is lost. This moves it to what is nearest, on
 * every screen.
 */
export function keepFocus() {
  // The first key may have been pressed before.
  isByKeyboard ||= actsByKeyboard();
  document.addEventListener('keydown', followControl, { capture: true });
  document.addEventListener('pointerdown', onPointerDown, { capture: true });
  document.addEventListener('click', onClick, { capture: true });
}
