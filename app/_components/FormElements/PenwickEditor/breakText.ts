import {
  areaAround,
  BLOCKS,
  beside,
  closest,
  createEmptyLine,
  isEmpty,
  LINES,
  wrapTexts,
} from './blocks';
import { mark, putCaretAt } from './caretPlace';
import { leafBeside, lineAt, seenBeside } from './lines';
import { leaveLevel } from './lists';
import { outsideOf, pieceAround } from './pickedPieces';

/** These have lines, not paragraphs. */
const WITH_LINES = 'pre, blockquote, td, th, caption';

/** A second empty line at the end of code or a quote leads out of it. */
function leaveBox(box: Element, marker: Text) {
  const line = lineAt(marker);
  const above = seenBeside(marker, 'previousSibling', line);
  const second = above && seenBeside(above, 'previousSibling', line);
  const staysInside = !box.matches('pre, blockquote') || closest(box, 'li');
  if (staysInside || seenBeside(marker, 'nextSibling', line)) return false;
  if (above?.nodeName !== 'BR' || second?.nodeName !== 'BR') return false;
  for (const br of [above, second]) br.parentNode?.removeChild(br);
  const next = createEmptyLine();
  box.after(next);
  next.prepend(marker);
  return true;
}

/**
 * Moves a marker out of a bold word or a link that begins or ends there. At the end of a line, the next
 * one goes on in bold.
 */
function leaveLook(marker: Text) {
  const isInLink = closest(marker, 'a');
  if (!isInLink && !seenBeside(marker, 'nextSibling', lineAt(marker))) return;
  for (let look = marker.parentElement; look && !look.matches(LINES); look = marker.parentElement) {
    const content = document.createRange();
    content.selectNodeContents(look);
    if (isEmpty(look)) look.replaceWith(marker);
    else if (!leafBeside(marker, 'nextSibling', content)) look.after(marker);
    else if (!leafBeside(marker, 'previousSibling', content)) look.before(marker);
    else return;
  }
}

/** Returns a marker at the start of the second part. */
function splitBlock(block: Element, marker: Text) {
  const rest = document.createRange();
  rest.setStartAfter(marker);
  rest.setEnd(block, block.childNodes.length);
  const next = block.cloneNode() as Element;
  next.append(rest.extractContents());
  next.normalize();
  block.after(next);
  const start = document.createTextNode('');
  next.prepend(start);
  // An item's own text may stand before its first paragraph.
  let first = beside(start, 'nextSibling');
  while (first instanceof Element && first.matches('p, div')) {
    first.prepend(start);
    first = beside(start, 'nextSibling');
  }
  const leaf = leafBeside(start, 'nextSibling', lineAt(start));
  const isTextOrBreak = leaf instanceof Text || leaf?.nodeName === 'BR';
  if (leaf && isTextOrBreak && !pieceAround(leaf)) leaf.parentNode?.insertBefore(start, leaf);
  else if (leaf instanceof Element && !leaf.matches('br, img, iframe')) leaf.append(start);
  // Before or behind a heading, one writes a paragraph.
  for (const part of block.matches('p, li') ? [] : [block, next]) {
    if (!isEmpty(part)) continue;
    const paragraph = createEmptyLine();
    part.replaceWith(paragraph);
    paragraph.prepend(part === next ? start : marker);
  }
  return start;
}

/** Begins a new paragraph or item at the caret, or only a new line. */
export function breakText(caret: Range, isLineOnly: boolean) {
  const marker = mark(outsideOf(caret));
  const blockAround = () => closest(marker, BLOCKS);
  const box = closest(marker, `li, ${WITH_LINES}`);
  const isCell = box?.matches('td, th, caption') && !closest(box, 'li');
  const hasParagraph = isCell && blockAround() !== box;
  if (isLineOnly || (box?.matches(WITH_LINES) && !hasParagraph)) {
    if (isLineOnly || !box || !leaveBox(box, marker)) marker.before(document.createElement('br'));
    return putCaretAt(marker);
  }
  leaveLook(marker);
  const around = blockAround() ?? areaAround(marker);
  if (around?.matches('div')) wrapTexts(around, marker);
  const block = box?.matches('li') ? box : blockAround();
  if (box?.matches('li') && isEmpty(box)) leaveLevel(box);
  else if (block) {
    const start = splitBlock(block, marker);
    putCaretAt(marker);
    return putCaretAt(start);
  }
  putCaretAt(marker);
}
