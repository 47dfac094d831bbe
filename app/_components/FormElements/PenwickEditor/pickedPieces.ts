import { BLOCKS, closest, copyOf, elementAt, isEmpty, LINES, textsIn } from './blocks';
import { holdLineOpen, mark } from './caretPlace';
import { lineAt, pieceBeside } from './lines';

/** A picked mention, hashtag or emoji. The text of a picked code block can be edited. */
const PIECE = 'span.fr-deletable';

/** Holds the caret beside a piece. Without it, browsers type into the piece. Not part of the value. */
export const HOLDER = '\uFEFF';
export const visible = (text: string) => text.replaceAll(HOLDER, '');

export const pieceAround = (node: Node) => closest(node, PIECE);

const LOOK = /<(a|b|em|font|i|s|span|strike|strong|sub|sup|u)(?: [^<>]*)?>\uFEFF+<\/\1>/g;

/** Leaves out elements that only hold the look of what may be typed next. */
export function dropLooks(html: string): string {
  const rest = html.includes(HOLDER) ? html.replace(LOOK, HOLDER) : html;
  return rest === html ? html : dropLooks(rest);
}

/**
 * Removes the holders around the caret, and what was made bold and left before anything was written in it.
 * Browsers take a holder for a letter, so that Backspace and the arrow keys would seem to do nothing.
 * With `keepsLook`, what is written next at the caret is still bold.
 */
export function dropHolders(area: HTMLElement, keepsLook = false) {
  const selection = document.getSelection();
  const line = closest(selection?.anchorNode, BLOCKS) ?? area;
  if (!selection?.isCollapsed || !area.contains(line) || !line.textContent.includes(HOLDER)) return;
  const caret = copyOf(selection.getRangeAt(0));
  const around = keepsLook ? elementAt(caret.startContainer) : undefined;
  const look = around && !around.matches(LINES) && isEmpty(around) ? around : undefined;
  for (const text of textsIn(line)) {
    if (look?.contains(text)) continue;
    for (let at = text.data.indexOf(HOLDER); at >= 0; at = text.data.indexOf(HOLDER))
      text.deleteData(at, 1);
    let empty: ChildNode | null = text.data ? null : text;
    while (empty && !empty.hasChildNodes() && !elementAt(empty)?.matches(LINES)) {
      const around: Element | null = empty.parentElement;
      empty.remove();
      empty = around;
    }
  }
  if (!look) {
    const marker = mark(caret);
    holdLineOpen(marker, lineAt(marker));
    marker.remove();
  }
  // An undo step remembers the caret's place as if there were no split texts.
  line.normalize();
  // Only now, since Safari forgets where its selection was.
  selection.collapse(caret.startContainer, caret.startOffset);
}

/** The place itself, or the one beside the piece that it is in. */
export function outsideOf(place: Range) {
  const { startContainer: node, startOffset: offset } = place;
  const piece = pieceAround(node);
  if (!piece) return place;
  const textBefore = document.createRange();
  textBefore.setStart(piece, 0);
  textBefore.setEnd(node, offset);
  const outside = document.createRange();
  outside.selectNode(piece);
  outside.collapse(!String(textBefore).trim());
  return outside;
}

function leavePiece(caret: Range) {
  const { startContainer: node, startOffset } = caret;
  // Behind a letter, browsers write on in its text. A keyboard may be correcting the next word there.
  const isInText = node instanceof Text && startOffset && !pieceAround(node);
  if (isInText || !pieceBeside(caret)) return;
  const holder = document.createTextNode(HOLDER);
  outsideOf(caret).insertNode(holder);
  document.getSelection()?.collapse(holder, 1);
}

/**
 * Moves the caret out of a piece, and extends a selection over the pieces that it ends in, unless it only
 * takes white space of them. Call it before an edit, so that nothing is written into a piece and none is
 * cut in two.
 */
export function keepPiecesWhole(range: Range) {
  if (range.collapsed) return leavePiece(range);
  const [first, last] = [pieceAround(range.startContainer), pieceAround(range.endContainer)];
  const [inFirst, inLast] = [copyOf(range), copyOf(range)];
  const isWithin = first === last;
  if (first && !isWithin) inFirst.setEndAfter(first);
  if (last && !isWithin) inLast.setStartBefore(last);
  const isTaken = (part: Range) => isWithin || String(part).trim();
  if (first) range[isTaken(inFirst) ? 'setStartBefore' : 'setStartAfter'](first);
  if (last) range[isTaken(inLast) ? 'setEndAfter' : 'setEndBefore'](last);
}
