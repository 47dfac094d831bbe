import type { Editor } from './createEditor';
import { dissolvePieces, erasureAt, keepPiecesWhole } from './pickedPieces';
import { edit, rangeOf } from './selection';
import { stopEvent } from './useEditorEvent';

/** The keys that Jodit handles itself, so that no input event follows. */
const HANDLED_KEYS = ['Backspace', 'Delete', 'Enter'];

/** On-screen keyboards only send input events. */
const KEY_OF_INPUT: Record<string, string> = {
  deleteContentBackward: 'Backspace',
  deleteContentForward: 'Delete',
};

/** Lets the keyboard remove picked pieces and write around them, but not into them. */
export function guardPieces(editor: Editor) {
  function beforeEdit(event: Event, key?: string) {
    const range = rangeOf(editor);
    if (!range) return;
    if (!range.collapsed) return dissolvePieces(range);
    const erases = key === 'Backspace' || key === 'Delete';
    const erasure = erases && erasureAt(range, key === 'Backspace');
    if (!erasure) return keepPiecesWhole(range);
    stopEvent(event);
    edit(editor, erasure);
  }
  const area: HTMLElement = editor.editor;
  area.addEventListener(
    'keydown',
    (event) => HANDLED_KEYS.includes(event.key) && beforeEdit(event, event.key),
    true,
  );
  area.addEventListener(
    'beforeinput',
    (event) => {
      const { inputType } = event;
      if (/^(insert|delete)/.test(inputType)) beforeEdit(event, KEY_OF_INPUT[inputType]);
    },
    true,
  );
}
