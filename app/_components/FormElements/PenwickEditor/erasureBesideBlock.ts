import { BLOCKS, beside, edgeOf, enterBlock, isAtEdge, isBlank, isEmpty } from './blocks';
import type { Editor } from './createEditor';
import { closestIn, closestToCaret } from './selection';

/**
 * What Backspace or Delete erases between a paragraph and code or a table. Jodit would move the
 * paragraph in there.
 */
export function erasureBesideBlock(editor: Editor, range: Range, isBack: boolean) {
  const side = isBack ? 'previousSibling' : 'nextSibling';
  const block = closestToCaret(editor, BLOCKS);
  const isCode = block?.matches('pre');
  if (
    !block ||
    closestIn(editor, block, 'td, th') ||
    (isCode && isBack) ||
    !isAtEdge(block, range, side)
  )
    return undefined;

  let around: Element | null = block;
  while (around && !beside(around, side)) around = around.parentElement?.closest(BLOCKS) ?? null;
  if (!around || !editor.editor.contains(around.parentElement)) return undefined;
  const next = edgeOf(beside(around, side), isBack ? 'nextSibling' : 'previousSibling');
  if (!(next instanceof Element) || (isCode && isBlank(next))) return undefined;
  if (!isCode && !next.matches('pre, table')) return undefined;
  if (!isEmpty(block)) return () => {};
  return () => {
    (isBlank(around) ? around : block).remove();
    enterBlock(next, side);
  };
}
