import { showCaret } from 'app/_helpers/scrollIntoView';
import { closest, copyOf, elementAt, isBlank, LINES } from './blocks';
import { breakText } from './breakText';
import { mark, putCaretAt } from './caretPlace';
import type { Editor } from './createEditor';
import { eraseSelection } from './erase';
import { eraseAtCaret } from './eraseBeside';
import { isBlankLine, lineAt, pieceBeside } from './lines';
import { erasureOfLevel } from './lists';
import {
  dropHolders,
  dropLooks,
  HOLDER,
  keepPiecesWhole,
  outsideOf,
  pieceAround,
} from './pickedPieces';
import { lastRangeOf, leaveClosed, rangeOf, select } from './selection';

/** Writes at a marker. What was dictated may have several lines. */
function write(editor: Editor, place: Text | undefined, typed: string, isWriting?: boolean) {
  const [first, ...others] = typed.split('\n');
  putCaretAt(place, first, isWriting);
  for (const line of others) {
    const end = rangeOf(editor);
    if (!end) return;
    breakText(end, false);
    putCaretAt(mark(rangeOf(editor) ?? end), line);
  }
}

/** Erases the selection, and writes in its place. An input method writes a moment later. */
function replaceSelected(editor: Editor, typed = '', isWriting = Boolean(typed)) {
  const range = copyOf(rangeOf(editor));
  if (!range || range.collapsed) return;
  keepPiecesWhole(range);
  leaveClosed(range);
  write(editor, range.collapsed ? mark(range) : eraseSelection(range), typed, isWriting);
}

/** Where a letter goes that browsers would put elsewhere. */
function placeToWrite(caret: Range, typed: string) {
  const link = closest(caret.startContainer, 'a');
  const end = link?.lastChild;
  // What corrects the end of a link belongs to it, but not the next word.
  if (link && end?.nodeValue === HOLDER && /^\s/.test(typed)) {
    end.remove();
    const place = document.createRange();
    place.setStartAfter(link);
    return place;
  }
  // Browsers may leave the line break that holds an empty line open.
  const { startContainer: node } = caret;
  const isEmptyLine = !(node instanceof Text && !isBlank(node)) && isBlankLine(lineAt(node));
  return isEmptyLine || pieceBeside(caret) ? outsideOf(caret) : undefined;
}

/** Firefox would take a space along with a bold word or a link that the spelling check corrects. */
function findCorrection(editor: Editor, event: InputEvent) {
  const [word] = event.getTargetRanges();
  const text = event.data ?? event.dataTransfer?.getData('text/plain');
  if (!word || !text || pieceAround(word.startContainer)) return undefined;
  if (elementAt(word.startContainer)?.matches(LINES)) return undefined;
  return () => {
    select(copyOf(word));
    replaceSelected(editor, text);
  };
}

/** What to do instead of the browser, if it would erase or write in its own way. */
function findEdit(editor: Editor, event: InputEvent) {
  const { inputType, data } = event;
  const caret = rangeOf(editor);
  const isErasure = inputType.startsWith('delete');
  if (!caret) return undefined;
  if (inputType === 'insertParagraph' || inputType === 'insertLineBreak')
    return () => {
      replaceSelected(editor);
      dropHolders(editor.editor, true);
      breakText(rangeOf(editor) ?? caret, inputType === 'insertLineBreak');
    };
  if (inputType === 'insertReplacementText') return findCorrection(editor, event);
  if (!isErasure && inputType !== 'insertText') return undefined;
  if (!caret.collapsed) return () => replaceSelected(editor, data ?? '');
  if (isErasure) {
    const leaveLevel = inputType.endsWith('Backward') && erasureOfLevel(editor, caret);
    return leaveLevel || (() => eraseAtCaret(caret, event));
  }
  const place = data && placeToWrite(caret, data);
  return place ? () => write(editor, mark(place), data) : undefined;
}

/**
 * Android's keyboards select what Backspace is to erase. This puts the caret back before anything else sees
 * that. Whatever is prevented, Chromium also erases there by itself, unless the caret's text is gone.
 */
export function takeBackSelection(editor: Editor) {
  const area: HTMLElement = editor.editor;
  let text: Node | undefined;
  const renewText = () => {
    const { anchorNode, anchorOffset } = document.getSelection() ?? {};
    if (text instanceof Text && text.isConnected) {
      const copy = document.createTextNode(text.data);
      text.replaceWith(copy);
      if (anchorNode === text) document.getSelection()?.collapse(copy, anchorOffset);
    }
    text = undefined;
  };
  const putCaretBack = (event: InputEvent) => {
    const [selected, caret] = [rangeOf(editor), lastRangeOf(editor)];
    if (event.inputType !== 'deleteContentBackward' || event.isComposing) return;
    if (!selected || selected.collapsed || !caret?.collapsed) return;
    const { endContainer, endOffset } = selected;
    text = endContainer.childNodes[endOffset] ?? endContainer;
    while (text.firstChild) text = text.firstChild;
    const letters = String(selected);
    // Several letters are erased as a selection is.
    if (letters.length < 2) select(copyOf(caret));
    if (letters !== HOLDER) return;
    // The keyboard took it for a letter.
    event.preventDefault();
    event.stopImmediatePropagation();
    dropHolders(area);
    const { inputType } = event;
    area.dispatchEvent(
      new InputEvent('beforeinput', { inputType, bubbles: true, cancelable: true }),
    );
  };
  area.addEventListener('beforeinput', putCaretBack, true);
  area.addEventListener('beforeinput', renewText);
}

/**
 * Does all erasing, except within a composition: each browser would leave something else behind, or erase
 * more than one has asked for. Writing is left to them, except over a selection or beside a piece.
 */
export function takeOverEdits(editor: Editor) {
  const area: HTMLElement = editor.editor;
  const keepOutOfPieces = () => {
    const range = rangeOf(editor);
    if (range) keepPiecesWhole(range);
  };
  const edit = (event: Event, change: () => void) => {
    event.preventDefault();
    change();
    showCaret();
    const { inputType = 'deleteContentBackward', data = null } = event as Partial<InputEvent>;
    area.dispatchEvent(new InputEvent('input', { inputType, data, bubbles: true }));
  };
  const beforeInput = (event: InputEvent) => {
    if (event.isComposing || !event.cancelable) return;
    const change = findEdit(editor, event);
    if (change) edit(event, change);
    // Safari would lose a letter if the selection changed before it.
    else if (event.inputType !== 'insertText') keepOutOfPieces();
  };
  const onKeyDown = (event: KeyboardEvent) => {
    if (!/^(?:Arrow|Home|End|Page|Backspace|Delete)/.test(event.key)) return;
    dropHolders(area);
    const caret = rangeOf(editor);
    // To browsers, a mention has a start and an end of a line of its own.
    if (/^(?:Home|End)$/.test(event.key) && caret?.collapsed) keepPiecesWhole(caret);
    // Safari would not tell that there is something to erase at the start of a text.
    const isBack = event.key === 'Backspace' && caret?.collapsed;
    const leaveLevel = isBack && erasureOfLevel(editor, caret);
    if (leaveLevel) edit(event, leaveLevel);
  };
  // An input method would lose its text if the caret moved later.
  const beforeComposition = () => {
    replaceSelected(editor, '', true);
    keepOutOfPieces();
  };
  area.addEventListener('beforeinput', beforeInput, true);
  area.addEventListener('keydown', onKeyDown, true);
  area.addEventListener('mousedown', () => dropHolders(area), true);
  area.addEventListener('compositionstart', beforeComposition, true);
  const getHTML = editor.getNativeEditorValue.bind(editor);
  editor.getNativeEditorValue = () => dropLooks(getHTML());
  editor.e.on('beforeCommand', (command: string) => {
    if (command !== 'undo' && command !== 'redo') keepOutOfPieces();
  });
  editor.e.on('beforeCommandDelete', () => {
    replaceSelected(editor);
    return false;
  });
}
