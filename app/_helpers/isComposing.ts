/**
 * Whether a key belongs to an input method, as the Enter does that confirms a Japanese word. Safari
 * reports that one after the end of the composition, and only its code tells it from other keys.
 */
export const isComposing = (event: Pick<KeyboardEvent, 'isComposing' | 'keyCode'>) =>
  event.isComposing || event.keyCode === 229;
