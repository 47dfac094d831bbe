import { complainedFieldIn } from './focusFirstField';
import { scrollIntoView } from './scrollIntoView';

const MESSAGE = '[role=alert]';
const GAP = 8;

/**
 * Takes the member to a field and to what is wrong with it. Only the message is scrolled into view: a
 * tall field's stands far below its top.
 */
export function showProblem(place: Element) {
  complainedFieldIn(place)?.focus({ preventScroll: true });
  // The message may be rendered only after this.
  requestAnimationFrame(() => {
    const control = place.closest('.input-wrapper');
    const message = place.querySelector(MESSAGE) ?? control?.querySelector(MESSAGE);
    scrollIntoView(message ?? place, { offset: GAP });
  });
}
