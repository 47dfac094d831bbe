import { fieldIn } from './focusFirstField';
import { scrollIntoView } from './scrollIntoView';

const MESSAGE = '[role=alert]';

/**
 * Takes the member to a field and to what is wrong with it. Only the message is scrolled into view: a
 * tall field's stands far below its top.
 */
export function showProblem(place: Element) {
  fieldIn(place)?.focus({ preventScroll: true });
  const control = place.closest('.input-wrapper');
  scrollIntoView(place.querySelector(MESSAGE) ?? control?.querySelector(MESSAGE) ?? place);
}
