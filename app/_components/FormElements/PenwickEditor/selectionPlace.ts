import type { Editor } from './createEditor';
import { rangeOf, rememberRange, select } from './selection';

/**
 * Where a selection starts and ends, as the number of elements and characters before it. So it means the
 * same in every editor with the same text.
 */
export type SelectionPlace = [start: number, end: number];

function countBefore({ editor: area }: Editor, node: Node, offset: number) {
  const before = document.createRange();
  before.setStart(area, 0);
  before.setEnd(node, offset);
  const content = before.cloneContents();
  const letters = content.textContent.replaceAll('\uFEFF', '').length;
  return content.querySelectorAll('*').length + letters;
}

export function placeOf(editor: Editor): SelectionPlace | undefined {
  const range = rangeOf(editor);
  if (!range) return undefined;
  const { startContainer, startOffset, endContainer, endOffset } = range;
  return [
    countBefore(editor, startContainer, startOffset),
    countBefore(editor, endContainer, endOffset),
  ];
}

function findPoint({ editor: area }: Editor, count: number) {
  const point = document.createRange();
  point.setStart(area, 0);
  const nodes = document.createTreeWalker(area, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
  let left = count;
  while (nodes.nextNode()) {
    const node = nodes.currentNode;
    if (node instanceof Text) {
      if (left <= node.length) {
        point.setStart(node, left);
        return point;
      }
      left -= node.length;
    } else {
      if (!left) return point;
      left--;
      if (node instanceof Element && node.matches('br, img, hr, iframe')) point.setStartAfter(node);
      else point.setStart(node, 0);
    }
  }
  return point;
}

/** Selects a place, now or once the text has the focus. */
export function moveSelection(editor: Editor, [start, end]: SelectionPlace) {
  const range = findPoint(editor, start);
  const { startContainer, startOffset } = findPoint(editor, end);
  range.setEnd(startContainer, startOffset);
  rememberRange(editor, range.cloneRange());
  if (document.activeElement === editor.editor) select(range);
}
