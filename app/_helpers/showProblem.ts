import { complainedFieldIn } from './focusFirstField';
import { scrollIntoView } from './scrollIntoView';

const MESSAGE = '[role=alert]';
const GAP = 8;
/** How far below a field's top its message may stand for both to be scrolled into view, in px. */
const NEAR = 100;

/**
 * Takes the member to a field and to what is wrong with it. If the field is tall, only the message is
 * scrolled into view.
 */
export function showProblem(place: Element) {
  const field = complainedFieldIn(place);
  field?.focus({ preventScroll: true });
  // The message may be rendered only after this.
  requestAnimationFrame(() => {
    const control = place.closest('.input-wrapper');
    const message = place.querySelector(MESSAGE) ?? control?.querySelector(MESSAGE) ?? place;
    const topOf = (element: Element) => element.getBoundingClientRect().top;
    const distance = field ? topOf(message) - topOf(field) : 0;
    const room = distance > 0 && distance < NEAR ? distance : 0;
    scrollIntoView(message, { offset: GAP + room, bottomOffset: GAP });
  });
}
