import { BLOCKS, isAtEdge } from './blocks';
import type { Editor } from './createEditor';
import { erasureBesideBlock } from './erasureBesideBlock';
import { erasureOfLevel, erasureOfSubItem } from './lists';
import {
  dissolvePieces,
  dropHolders,
  erasureAt,
  keepPiecesWhole,
  protectPieces,
} from './pickedPieces';
import { closestIn, edit, endInParagraph, leaveClosed, rangeOf, select } from './selection';
import { stopEvent } from './useEditorEvent';

/**
 * Browsers type over such a selection in their own way: they move the rest of a paragraph into a
 * table, write the look of code into the text, or leave what is typed outside any paragraph.
 */
const spansBlocks = ({ commonAncestorContainer: common }: Range) =>
  common instanceof Element && Boolean(common.querySelector(BLOCKS));

/** Browsers would move the text below a table into the cell that a selection begins in. */
function eraseBelowTable(editor: Editor, range: Range) {
  const table = closestIn(editor, range.startContainer, 'table');
  if (!table || table.contains(range.endContainer) || isAtEdge(table, range, 'previousSibling'))
    return;
  const inTable = range.cloneRange();
  inTable.setEnd(table, table.childNodes.length);
  endInParagraph(inTable);
  range.setStartAfter(table);
  select(range);
  editor.execCommand('delete');
  select(inTable);
}

/** What will be erased of a selection. */
function rangeToErase(editor: Editor) {
  const range = rangeOf(editor);
  if (!range || range.collapsed) return range;
  leaveClosed(range);
  eraseBelowTable(editor, range);
  return rangeOf(editor);
}

/** Lets the keyboard remove picked pieces and write around them, but not into them. */
export function guardPieces(editor: Editor) {
  const area: HTMLElement = editor.editor;
  function beforeEdit(event: Event, inputType = '') {
    const isErasure = inputType.startsWith('delete');
    if (isErasure) dropHolders(area);
    const hadSelection = !rangeOf(editor)?.collapsed;
    const range = rangeToErase(editor);
    if (!range) return;
    if (hadSelection) {
      if (range.collapsed && isErasure) return stopEvent(event);
      dissolvePieces(range);
      if (inputType === 'insertText' && spansBlocks(range)) editor.execCommand('delete');
      return;
    }
    if (!isErasure) return keepPiecesWhole(range);
    const isBack = inputType.endsWith('Backward');
    const erasure =
      erasureAt(range, isBack) ??
      erasureBesideBlock(editor, range, isBack) ??
      (isBack ? erasureOfLevel : erasureOfSubItem)(editor, range);
    if (!erasure) return;
    stopEvent(event);
    edit(editor, erasure);
  }
  area.addEventListener('keydown', (event) => /^Arrow/.test(event.key) && dropHolders(area), true);
  // Jodit handles this key itself, so that no input event follows.
  area.addEventListener('keydown', (event) => event.key === 'Enter' && beforeEdit(event), true);
  area.addEventListener(
    'beforeinput',
    (event) => {
      if (!/^(insert|delete)/.test(event.inputType)) return;
      if (!event.isComposing) beforeEdit(event, event.inputType);
      protectPieces(area, event.getTargetRanges()[0]);
    },
    true,
  );
  // An input method would lose its text if the caret moved later.
  area.addEventListener('compositionstart', (event) => beforeEdit(event, 'insertText'), true);
  editor.e.on('beforeCommand', (command: string) => {
    if (command === 'undo' || command === 'redo') return;
    const range = command === 'delete' ? rangeToErase(editor) : rangeOf(editor);
    if (!range) return;
    if (command === 'delete') {
      if (range.collapsed) return false;
      // Browsers would also erase a space beside a word that was selected by a double click.
      select(range.cloneRange());
    }
    keepPiecesWhole(range);
    protectPieces(area, range);
  });
  editor.e.on('afterCommand', (command: string) => {
    // Browsers may leave the caret in a piece, and what is written next would end up in it.
    const range = command === 'delete' ? rangeOf(editor) : undefined;
    if (range?.collapsed) keepPiecesWhole(range);
  });
}
