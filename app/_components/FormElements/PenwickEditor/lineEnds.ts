import { BLOCKS, elementAt, textsIn } from './blocks';

const NBSP = '\u00a0';

const textsOf = (block: Element) =>
  textsIn(block).filter((text) => text.length && text.parentElement?.closest(BLOCKS) === block);

/** Makes the space before or behind a place one that is shown at the end of a line too. */
function keepSpace(node: Node, offset: number, isBefore: boolean) {
  const block = elementAt(node)?.closest(BLOCKS);
  if (!block || block.matches('pre')) return;
  const place = document.createRange();
  place.setStart(node, offset);
  const text = isBefore
    ? textsOf(block).findLast((other) => place.comparePoint(other, 0) < 0)
    : textsOf(block).find((other) => place.comparePoint(other, other.length) > 0);
  if (!text) return;
  const end = text === node ? offset : isBefore ? text.length : 0;
  const at = isBefore ? end - 1 : end;
  if (text.data[at] !== ' ') return;
  // In this order, a caret beside the space stays on its side.
  text.insertData(at, NBSP);
  text.deleteData(at + 1, 1);
}

/**
 * Call it before a line is broken or joined with another. Browsers hide a space that ends up at the
 * start or end of a line, and drop it when lines are joined, along with the gap between two words.
 */
export function keepSpacesBeside(range: AbstractRange) {
  keepSpace(range.startContainer, range.startOffset, true);
  keepSpace(range.endContainer, range.endOffset, false);
}
