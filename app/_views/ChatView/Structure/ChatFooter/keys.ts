import { isMobileDevice } from 'lib/device';

/** Key codes rather than keys: the Enter that ends an IME composition has another code. */
const ENTER = 13;
const BACKSPACE = 8;

type KeyPress = Partial<
  Pick<KeyboardEvent, 'which' | 'shiftKey' | 'ctrlKey' | 'metaKey' | 'altKey'>
>;

/** On-screen keyboards have no Shift+Enter, so their Enter breaks the line. */
export const isSendKey = ({ which, shiftKey }: KeyPress) =>
  which === ENTER && !shiftKey && !isMobileDevice();

/** Whether the other members should see this key press as typing. */
export function isCharacterKeyPress({ which, ctrlKey, metaKey, altKey }: KeyPress) {
  if (which === undefined) return true;
  return which > 0 && which !== ENTER && which !== BACKSPACE && !(ctrlKey || metaKey || altKey);
}
