import { BLOCKS, beside, edgeOf, enterBlock, isBlank, type Side } from './blocks';
import type { Editor } from './createEditor';
import { closestToCaret } from './selection';

/** Whether there is nothing between the caret and that end of its block. */
function isAtEdge(block: Element, { startContainer, startOffset }: Range, side: Side) {
  const rest = document.createRange();
  rest.selectNodeContents(block);
  if (side === 'nextSibling') rest.setStart(startContainer, startOffset);
  else rest.setEnd(startContainer, startOffset);
  const content = rest.cloneContents();
  return isBlank(content) && !content.querySelector(`img, iframe, ${BLOCKS}`);
}

/**
 * What Backspace or Delete erases between a paragraph and code or a table. Jodit would move the
 * paragraph in there.
 */
export function erasureBesideBlock(editor: Editor, range: Range, isBack: boolean) {
  const side = isBack ? 'previousSibling' : 'nextSibling';
  const block = closestToCaret(editor, BLOCKS);
  const isCode = block?.matches('pre');
  if (!block || block.closest('td, th') || (isCode && isBack) || !isAtEdge(block, range, side))
    return undefined;

  let around: Element | null = block;
  while (around && !beside(around, side)) around = around.parentElement?.closest(BLOCKS) ?? null;
  if (!around || !editor.editor.contains(around.parentElement)) return undefined;
  const next = edgeOf(beside(around, side), isBack ? 'nextSibling' : 'previousSibling');
  if (!(next instanceof Element) || (isCode && isBlank(next))) return undefined;
  if (!isCode && !next.matches('pre, table')) return undefined;
  if (!isBlank(block) || block.querySelector('img')) return () => {};
  return () => {
    (isBlank(around) ? around : block).remove();
    enterBlock(next, side);
  };
}
