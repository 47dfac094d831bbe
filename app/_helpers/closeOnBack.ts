import { isNative } from 'lib/bridge';
import { useEffect, useEffectEvent } from 'react';
import { useMobileDesktopMedia } from './hooks/useMobileDesktopMedia';
import { isAddressReturning } from './refusedSteps';

/** Closes each layer that covers the screen, such as a menu, a dialog or a drawer; the last on top. */
const layers: (() => void)[] = [];

/** Asks the layer that was opened last to close. Returns whether there is one. */
export function closeTopLayer() {
  const close = layers.at(-1);
  close?.();
  return close !== undefined;
}

let isOwnStep = false;

/** Whether the app is going back, but hasn't arrived yet. */
export const isSteppingBack = () => isOwnStep;

/** Goes back in the history on behalf of the app, whatever is open. */
export function stepBack<Result>(go: () => Result): Result {
  isOwnStep = true;
  return go();
}

/** Whether the member has pressed Back over an open layer. Ask once per navigation. */
export function isBackFromLayer(historyAction: string) {
  const isPress = historyAction === 'POP' && !isOwnStep;
  isOwnStep = false;
  return isPress && layers.length > 0;
}

let hasSpareEntry = false;

/**
 * In a browser, Back on the first entry would leave the page before anything could stop it. So that
 * entry gets a copy below it. The router doesn't notice, since the index of the shown one stays.
 */
function addSpareEntry() {
  const { state } = window.history;
  // A question that Back opens comes before the address has returned from the entry below.
  if (isNative() || hasSpareEntry || isAddressReturning() || state?.idx !== 0) return;
  window.history.replaceState({ ...state, idx: -1, isSpare: true }, '');
  window.history.pushState(state, '');
  hasSpareEntry = true;
}

/** Call it when another entry is shown: the app may have gone back below what is open. */
export function keepLayersOnBack() {
  if (layers.length > 0) addSpareEntry();
}

/**
 * Call it before the router is created: it must not see the spare entry. `restore` makes that the
 * shown one, for the case that the page has no earlier one to go back to.
 */
export function skipSpareEntry(restore: () => void) {
  window.addEventListener('popstate', (event) => {
    if (!window.history.state?.isSpare || layers.length > 0) return;
    event.stopImmediatePropagation();
    hasSpareEntry = false;
    restore();
    window.history.back();
  });
}

/**
 * Makes Back close what covers the screen, on a phone and in the phone app. Everything that opens
 * over a screen calls it, and the press changes nothing below.
 */
export function useCloseOnBack(isOpen: boolean, close: () => void) {
  const { isMobile } = useMobileDesktopMedia();
  const isLayer = isOpen && (isMobile || isNative());
  const onBack = useEffectEvent(close);
  useEffect(() => {
    if (!isLayer) return;
    const layer = () => onBack();
    layers.push(layer);
    addSpareEntry();
    return () => void layers.splice(layers.indexOf(layer), 1);
  }, [isLayer]);
}
