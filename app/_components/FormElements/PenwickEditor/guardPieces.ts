import { BLOCKS } from './blocks';
import type { Editor } from './createEditor';
import { erasureBesideBlock } from './erasureBesideBlock';
import { erasureOfLevel, erasureOfSubItem } from './lists';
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

/** Jodit would only erase the last of the signs that an emoji consists of. */
function erasureOfEmoji(editor: Editor, { startContainer, startOffset }: Range, isBack: boolean) {
  const selection = document.getSelection();
  if (!selection) return undefined;
  let character = '';
  let length: number;
  do {
    length = character.length;
    selection.modify('extend', isBack ? 'backward' : 'forward', 'character');
    character = String(selection);
    // The holder of the caret beside a piece is one too.
  } while (character.length > length && /^\uFEFF+$/.test(character));
  if (/\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20e3/u.test(character))
    return () => void editor.execCommand('delete');
  selection.collapse(startContainer, startOffset);
  return undefined;
}

/**
 * Browsers type over such a selection in their own way: they move the rest of a paragraph into a
 * table, write the look of code into the text, or leave what is typed outside any paragraph.
 */
const spansBlocks = ({ commonAncestorContainer: common }: Range) =>
  common instanceof Element && Boolean(common.querySelector(BLOCKS));

/** Lets the keyboard remove picked pieces and write around them, but not into them. Erases whole emoji. */
export function guardPieces(editor: Editor) {
  function beforeEdit(event: Event, key?: string) {
    const range = rangeOf(editor);
    if (!range) return;
    if (!range.collapsed) {
      dissolvePieces(range);
      if (event instanceof InputEvent && event.inputType === 'insertText' && spansBlocks(range))
        editor.execCommand('delete');
      return;
    }
    if (key !== 'Backspace' && key !== 'Delete') return keepPiecesWhole(range);
    const isBack = key === 'Backspace';
    // On-screen keyboards leave emoji to the browser, which knows them.
    const isCharacter =
      event instanceof KeyboardEvent && !event.ctrlKey && !event.altKey && !event.metaKey;
    const erasure =
      erasureAt(range, isBack) ??
      erasureBesideBlock(editor, range, isBack) ??
      (isBack ? erasureOfLevel : erasureOfSubItem)(editor, range) ??
      (isCharacter ? erasureOfEmoji(editor, range, isBack) : undefined);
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
