import {
  BLOCKS,
  closest,
  copyOf,
  createEmptyLine,
  elementAt,
  isAtEdge,
  isBlankText,
  isBlock,
  isEmpty,
  LINES,
} from './blocks';
import { mark, putCaretAt } from './caretPlace';
import { isBlankLine, leafBeside, lineAt } from './lines';
import { adoptSubItems } from './lists';
import { pieceAround } from './pickedPieces';
import { isSelected } from './selection';

export const CELLS = 'td, th, caption';

/** Removes what has been emptied, and what only that was in, up to the caret's new place. */
export function removeEmpty(element: Element | null | undefined, caret: Node) {
  let empty = element;
  while (empty && !empty.contains(caret) && isEmpty(empty) && !empty.querySelector(BLOCKS)) {
    const around: Element | null = empty.parentElement;
    empty.remove();
    empty = around;
  }
}

/** Whether there was a table or another block, and no paragraph is left to write in. */
const isGap = (line: Range) =>
  isBlankLine(line) &&
  elementAt(line.startContainer)?.matches(`[contenteditable], ul, ol, div:has(${BLOCKS})`);

/** Erases a text, and moves what is left of its last line into the first. Returns a marker in its place. */
export function eraseText(range: Range) {
  // The first of several blocks stays what it is, unless it joins a text above it.
  const { childNodes: nodes } = range.startContainer;
  const above = nodes[range.startOffset - 1];
  let block = !above || isBlock(above) || isBlankText(above) ? nodes[range.startOffset] : undefined;
  while (block instanceof Element && block.matches(LINES) && !block.matches('table, hr')) {
    range.setStart(block, 0);
    block = block.childNodes[0];
  }
  const [end, start] = [mark(range, true), mark(range)];
  range.setStartAfter(start);
  range.setEndBefore(end);
  // What is typed next has the look of the first erased word.
  const text = leafBeside(start, 'nextSibling', lineAt(start));
  if (text instanceof Text && !pieceAround(text) && range.comparePoint(text, 1) === 0)
    text.before(start);
  range.setStartAfter(start);
  range.deleteContents();

  const [first, rest, emptied] = [lineAt(start), lineAt(end), end.parentElement];
  const isJoin = first.comparePoint(end, 0) !== 0;
  if (isGap(first)) {
    if (isJoin) {
      start.remove();
      return end;
    }
    const line = createEmptyLine();
    start.replaceWith(line);
    line.prepend(start);
  } else if (isJoin) {
    let place: ChildNode = start;
    while (place.parentElement && place.parentElement !== first.startContainer)
      place = place.parentElement;
    rest.setStartBefore(end);
    place.after(rest.extractContents());
    const item = closest(emptied, 'li');
    removeEmpty(emptied, start);
    if (item && !item.contains(start)) adoptSubItems(item);
  }
  removeEmpty(end.parentElement, start);
  end.remove();
  return start;
}

/** Empties the selected cells of a table. They stay, and no text moves into or out of one. */
function eraseCells(table: Element, range: Range) {
  const cells = [...table.querySelectorAll(CELLS)].filter((cell) => isSelected(cell, range));
  const parts = cells.map((cell) => {
    const part = document.createRange();
    part.selectNodeContents(cell);
    if (cell.contains(range.startContainer)) part.setStart(range.startContainer, range.startOffset);
    if (cell.contains(range.endContainer)) part.setEnd(range.endContainer, range.endOffset);
    return part;
  });
  const [first, ...others] = parts.map(eraseText);
  for (const marker of others) putCaretAt(marker);
  return first;
}

/** Erases a selection. One that ends in a table takes all of that, or only empties the cells. */
export function eraseSelection(range: Range) {
  const { startContainer, endContainer } = range;
  const tableAt = (node: Node, other: Node) => {
    const cell = closest(node, CELLS);
    return cell?.contains(other) ? undefined : closest(cell, 'table');
  };
  const above = tableAt(startContainer, endContainer);
  const below = tableAt(endContainer, startContainer);
  if (above && above === below) return eraseCells(above, range);
  const [inAbove, inBelow, end] = [copyOf(range), copyOf(range), copyOf(range)];
  end.collapse();
  if (below && isAtEdge(below, end, 'nextSibling')) range.setEndAfter(below);
  else if (below) {
    inBelow.setStart(below, 0);
    range.setEndBefore(below);
    putCaretAt(eraseCells(below, inBelow));
  }
  if (!above) return eraseText(range);
  if (isAtEdge(above, range, 'previousSibling')) {
    range.setStartBefore(above);
    return eraseText(range);
  }
  inAbove.setEnd(above, above.childNodes.length);
  range.setStartAfter(above);
  putCaretAt(eraseText(range));
  return eraseCells(above, inAbove);
}
