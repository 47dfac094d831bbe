import { BLOCKS, closest, copyOf, hasNoLine, isBlock, textsIn } from './blocks';
import type { Editor } from './createEditor';
import { keepPiecesWhole } from './pickedPieces';

/** Each editor's last selection. The browser forgets it when a popup takes the focus. */
const lastRanges = new WeakMap<Editor, Range>();

function liveRange({ editor: area }: Editor) {
  const selection = document.getSelection();
  const count = selection?.rangeCount ?? 0;
  const range = count ? selection?.getRangeAt(0) : undefined;
  if (!range || !area.contains(range.commonAncestorContainer)) return undefined;
  // Firefox has a range for each cell that the mouse has selected.
  const last = count > 1 && selection?.getRangeAt(count - 1);
  if (!last) return range;
  const all = copyOf(range);
  all.setEnd(last.endContainer, last.endOffset);
  return all;
}

/** Whether a node within a range is selected. Firefox can leave out cells between others, such as a column. */
export function isSelected(node: Node, range: Range) {
  const selection = document.getSelection();
  const isWhole = !selection || selection.rangeCount < 2;
  return range.intersectsNode(node) && (isWhole || selection.containsNode(node, true));
}

/** The editor's selection, even while the focus is elsewhere. */
export const rangeOf = (editor: Editor) => liveRange(editor) ?? lastRanges.get(editor);

/** The selection as of the last key, or as the page was last told of it. */
export const lastRangeOf = (editor: Editor) => lastRanges.get(editor);

/** The closest matching element around the start of the selection. */
export function closestToCaret<Found extends HTMLElement>(editor: Editor, selector: string) {
  const range = rangeOf(editor);
  const start = range?.startContainer;
  return closest<Found>(start?.childNodes[range?.startOffset ?? 0] ?? start, selector);
}

/** The image that is selected on its own. */
export function selectedImage(editor: Editor) {
  const range = rangeOf(editor);
  if (!range || range.collapsed || range.toString()) return undefined;
  return [...editor.editor.querySelectorAll('img')].find((image) => range.intersectsNode(image));
}

export function select(range: Range) {
  const selection = document.getSelection();
  selection?.removeAllRanges();
  selection?.addRange(range);
}

export function selectNode(node: Node) {
  const range = document.createRange();
  range.selectNode(node);
  select(range);
}

/** Puts the caret at the end of an element's text, or selects a space that only holds its place. */
export function putCaretInto(element: Element) {
  const selection = document.getSelection();
  selection?.selectAllChildren(element);
  if (element.textContent.trim()) selection?.collapseToEnd();
}

function moveCaretToEnd({ editor: area }: Editor) {
  let block: Node = area;
  while (block.lastChild instanceof Element && block.lastChild.hasChildNodes())
    block = block.lastChild;
  const length = block.childNodes.length - (block.lastChild?.nodeName === 'BR' ? 1 : 0);
  const selection = document.getSelection();
  selection?.collapse(block, length);
  // Otherwise Firefox would write into a link that ends there.
  if (closest(block, 'a')) selection?.modify('move', 'forward', 'lineboundary');
}

/** Focuses the text with the selection that it last had, or else with the caret at the end. */
export function focusEditor(editor: Editor) {
  if (document.activeElement === editor.editor && liveRange(editor)) return;
  const range = copyOf(rangeOf(editor));
  editor.editor.focus({ preventScroll: true });
  if (range) select(range);
  else moveCaretToEnd(editor);
}

/**
 * For when the content is replaced by another version of it. Returns a function that puts the caret back
 * behind the same words of its paragraph, which may have moved, or else at the end.
 */
export function keepCaret(editor: Editor) {
  const { children: blocks } = editor.editor;
  const range = liveRange(editor)?.cloneRange();
  range?.collapse(true);
  const count = blocks.length;
  const index = [...blocks].findIndex((block) => range?.intersectsNode(block));
  if (blocks[index]) range?.setStart(blocks[index], 0);
  const words = String(range ?? '');
  return () => {
    const places = [blocks[index], blocks[index + blocks.length - count]];
    const block = places.find((place) => place?.textContent.startsWith(words));
    if (!block) return moveCaretToEnd(editor);
    let offset = words.length;
    for (const text of textsIn(block)) {
      if (offset <= text.length) return document.getSelection()?.collapse(text, offset);
      offset -= text.length;
    }
    document.getSelection()?.collapse(block, 0);
  };
}

export const rememberRange = (editor: Editor, range: Range) => lastRanges.set(editor, range);

/** For when the content is replaced, and the old position means nothing. */
export const forgetSelection = (editor: Editor) => lastRanges.delete(editor);

/** Such as white space between two blocks. */
function isEmptyLine(node: Node) {
  if (!(node instanceof Text)) return isBlock(node) && hasNoLine(node);
  const besides = [node.previousSibling, node.nextSibling];
  const isBetween = besides.some((beside) => beside && isBlock(beside));
  return isBetween && !/[^ \t\r\n]/.test(node.data);
}

/** Goes through the texts, line breaks and pictures. */
export const leavesIn = (root: Node) =>
  document.createTreeWalker(root, NodeFilter.SHOW_ALL, (node) => {
    if (isEmptyLine(node)) return NodeFilter.FILTER_REJECT;
    return node.hasChildNodes() ? NodeFilter.FILTER_SKIP : NodeFilter.FILTER_ACCEPT;
  });

/**
 * Ends a selection that reaches to the start of a paragraph in the one before. Browsers select that
 * far on a triple click, and with Shift and an arrow key.
 */
export function endInParagraph(range: Range) {
  const { endContainer, endOffset, commonAncestorContainer: common } = range;
  if (endOffset && endContainer instanceof Text) return;
  const leaves = leavesIn(common);
  const next = endContainer.childNodes[endOffset];
  leaves.currentNode = next ?? endContainer;
  const last = (!next && leaves.lastChild()) || leaves.previousNode();
  if (last instanceof Text) range.setEnd(last, last.length);
  else if (last?.nodeName === 'BR') range.setEndBefore(last);
  else if (last) range.setEndAfter(last);
}

const isClosed = (node?: Node) => node instanceof Element && node.matches('table, hr');

/** Firefox also stops between the cells of a table, and in a horizontal line. No text can stand there. */
export const isBetweenCells = (node: Node): node is Element =>
  node instanceof Element && node.matches('table, thead, tbody, tfoot, tr, hr');

function endInCells(range: Range) {
  const [start, end] = [range.startContainer, range.endContainer];
  const blockAround = (node: Element) => closest(node, 'table, hr') ?? node;
  const cellsAround = (node: Element) => [...blockAround(node).querySelectorAll('td, th, caption')];
  if (isBetweenCells(start)) {
    const first = cellsAround(start).find((cell) => range.comparePoint(cell, 0) >= 0);
    if (first) range.setStart(first, 0);
    else range.setStartAfter(blockAround(start));
  }
  if (isBetweenCells(end)) {
    const last = cellsAround(end).findLast((cell) => range.comparePoint(cell, 0) <= 0);
    if (last) range.setEnd(last, last.childNodes.length);
    else range.setEndBefore(blockAround(end));
  }
}

/**
 * Browsers extend a selection past the end of a line up to the table or horizontal line beside it. They
 * would erase that too, though it doesn't look selected.
 */
export function leaveClosed(range: Range) {
  endInCells(range);
  const { startContainer, startOffset, endContainer, endOffset } = range;
  if (isClosed(endContainer.childNodes[endOffset])) endInParagraph(range);
  if (!isClosed(startContainer.childNodes[startOffset - 1])) return;
  let first = startContainer.childNodes[startOffset];
  while (first?.firstChild) first = first.firstChild;
  if (first && !isClosed(first)) range.setStartBefore(first);
}

/** Keeps a command, or what is typed, from changing the next paragraph too. */
export function endSelectionInParagraph(editor: Editor) {
  const range = copyOf(liveRange(editor));
  if (!range || range.collapsed) return;
  endInParagraph(range);
  select(range);
}

/** What was last selected by a triple click in each editor. */
const clickedLines = new WeakMap<Editor, Range>();

/** Whether whole lines are selected, and not just the words in them. */
export function selectsLines(editor: Editor, range: Range) {
  const clicked = clickedLines.get(editor);
  const isSame = (how: number) => clicked?.compareBoundaryPoints(how, range) === 0;
  if (isSame(Range.START_TO_START) && isSame(Range.END_TO_END)) return true;
  const words = copyOf(range);
  endInParagraph(words);
  return words.compareBoundaryPoints(Range.END_TO_END, range) < 0;
}

/** How far a line reaches below its letters, which are all that is measured of text outside a paragraph. */
const LEADING_PX = 4;

/** Remembers the selection, and restores it on focus. Returns a function that stops doing so. */
export function trackSelection(editor: Editor) {
  const area: HTMLElement = editor.editor;
  const remember = () => {
    const range = liveRange(editor);
    if (range) lastRanges.set(editor, copyOf(range));
  };
  // On keyboard focus, browsers put the caret at the start. A click places it after this event.
  const restore = () => {
    const range = copyOf(liveRange(editor));
    if (range && !range.collapsed) return;
    range?.setStart(area, 0);
    if (range?.toString().trim()) return;
    const last = lastRanges.get(editor);
    if (last) select(copyOf(last));
    else moveCaretToEnd(editor);
  };
  const endTripleClick = ({ detail }: MouseEvent) => {
    if (detail <= 2) return;
    endSelectionInParagraph(editor);
    const range = liveRange(editor);
    if (range) clickedLines.set(editor, copyOf(range));
  };
  const isBelowText = ({ clientY }: MouseEvent) => {
    const text = document.createRange();
    text.selectNodeContents(area);
    return clientY > text.getBoundingClientRect().bottom + LEADING_PX;
  };
  let isPressedBelow = false;
  // A list of suggestions closes when it is pressed, so that the release alone reaches the text.
  const press = (event: MouseEvent) => {
    const isHere = event.composedPath().includes(area);
    isPressedBelow = isHere && !event.shiftKey && isBelowText(event);
  };
  // On Windows and Android, browsers put the caret into the middle of the last line, or select a word there.
  const endClickBelow = (event: MouseEvent) => {
    const range = liveRange(editor);
    if (!range || event.detail > 2 || !isPressedBelow || !isBelowText(event)) return;
    // The right button's menu is for what is selected.
    if (range.collapsed || event.button !== 2) moveCaretToEnd(editor);
  };
  document.addEventListener('mousedown', press, true);
  area.addEventListener('mouseup', endClickBelow);
  area.addEventListener('mouseup', endTripleClick);
  document.addEventListener('selectionchange', remember);
  area.addEventListener('keydown', remember, true);
  area.addEventListener('blur', remember);
  area.addEventListener('focus', restore);
  return () => {
    document.removeEventListener('mousedown', press, true);
    document.removeEventListener('selectionchange', remember);
    area.removeEventListener('keydown', remember, true);
    area.removeEventListener('blur', remember);
    area.removeEventListener('focus', restore);
  };
}

/**
 * Removes the invisible characters that Jodit leaves where it has put the caret for a moment. Beside
 * a block or a line break, each would be an empty line. Beside an image, Shift and an arrow key would
 * select it instead of the image. Behind a link, it would be selected with the last word.
 */
function dropStrayCharacters({ editor: area }: Editor) {
  const caret = document.getSelection()?.anchorNode;
  const is = (kinds: string) => (node: Node) => node instanceof Element && node.matches(kinds);
  for (const text of textsIn(area)) {
    if (text.data !== '\uFEFF') continue;
    const besides = [text.previousSibling, text.nextSibling].filter((node) => node !== null);
    const isStray = besides.some(is('img')) || besides.every(is(`${BLOCKS}, br`));
    const isBehindLink = text.previousSibling?.nodeName === 'A';
    if (isBehindLink || (text !== caret && besides.length && isStray)) text.remove();
  }
}

/** Runs an edit at the editor's selection, as an undo step of its own. */
export function edit(editor: Editor, change: () => void) {
  const endUndoStep = () => {
    editor.setEditorValue();
    editor.e.fire('internalUpdate');
  };
  if (editor.o.readonly) return;
  focusEditor(editor);
  endUndoStep();
  editor.e.fire('beforeEdit');
  const range = liveRange(editor);
  if (range) keepPiecesWhole(range);
  change();
  dropStrayCharacters(editor);
  editor.e.fire('afterEdit');
  endUndoStep();
}
