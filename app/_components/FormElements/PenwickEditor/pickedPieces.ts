import { BLOCKS, elementAt } from './blocks';

/** A picked mention, hashtag or emoji. The text of a picked code block can be edited. */
const PIECE = 'span.fr-deletable';

/** Holds the caret beside a piece. Without it, browsers type into the piece. Not part of the value. */
const HOLDER = '\uFEFF';
const visible = (text: string) => text.replaceAll(HOLDER, '');

const isPiece = (node?: Node | null): node is HTMLElement =>
  node instanceof HTMLElement && node.matches(PIECE);
const pieceAround = (node: Node) => elementAt(node)?.closest<HTMLElement>(PIECE);

function putCaret(place: (holder: Text) => void) {
  const holder = document.createTextNode(HOLDER);
  place(holder);
  document.getSelection()?.collapse(holder, 1);
}

/**
 * Removes holders at the caret, and those that Jodit leaves at each command. Browsers take one for a
 * letter, so that Backspace and the arrow keys would seem to do nothing.
 */
export function dropHolders(area: HTMLElement) {
  const selection = document.getSelection();
  const caret = selection?.isCollapsed ? selection.anchorNode : undefined;
  let around = elementAt(caret);
  if (!around || !area.contains(around) || !around.textContent.includes(HOLDER)) return;
  // Such as what was made bold, and left before anything was written in it.
  while (around && !visible(around.textContent) && !around.matches(BLOCKS)) {
    const [outer, last]: [Element | null, Node | null] = [around.parentElement, around.lastChild];
    around.replaceWith(...around.childNodes);
    if (last instanceof Text) selection?.collapse(last, last.length);
    around = outer;
  }
  around?.normalize();
  for (const text of around?.childNodes ?? []) {
    if (!(text instanceof Text) || !visible(text.data)) continue;
    for (let at = text.data.indexOf(HOLDER); at >= 0; at = text.data.indexOf(HOLDER))
      text.deleteData(at, 1);
  }
}

function leavePiece({ startContainer: node, startOffset: offset }: Range) {
  const besides =
    node instanceof Element ? [node.childNodes[offset - 1], node.childNodes[offset]] : [];
  const piece = pieceAround(node) ?? besides.find(isPiece);
  if (!piece) return;
  const textBefore = document.createRange();
  textBefore.setStartBefore(piece);
  textBefore.setEnd(node, offset);
  const isBehind = textBefore.toString().trim() !== '';
  putCaret((holder) => (isBehind ? piece.after(holder) : piece.before(holder)));
}

/**
 * Moves the caret out of a piece, and extends a selection over the pieces that it ends in. Call it
 * before an edit, so that nothing is written into a piece and none is cut in two.
 */
export function keepPiecesWhole(range: Range) {
  if (range.collapsed) return leavePiece(range);
  const [first, last] = [pieceAround(range.startContainer), pieceAround(range.endContainer)];
  if (first) range.setStartBefore(first);
  if (last) range.setEndAfter(last);
}

/** Turns the pieces in a selection that will be replaced into text, or browsers would keep the last. */
export function dissolvePieces(range: Range) {
  keepPiecesWhole(range);
  const { commonAncestorContainer: around } = range;
  if (!(around instanceof Element)) return;
  for (const piece of around.querySelectorAll(PIECE)) {
    if (!range.intersectsNode(piece)) continue;
    piece.before(piece.textContent.trim());
    piece.remove();
  }
}

/** Removes the holders behind pieces that end a line, unless the caret is there. */
function dropLastHolders(area: HTMLElement) {
  const caret = document.getSelection()?.anchorNode;
  for (const { nextSibling: next } of area.querySelectorAll(PIECE)) {
    if (next?.nodeValue === HOLDER && !next.nextSibling && next !== caret) next.remove();
  }
}

/**
 * Keeps the browser's next edit out of the pieces in these blocks. Browsers would also take white space
 * from the stored markup of a piece that is beside it, or leave it behind as they join two lines.
 */
export function protectPieces(area: HTMLElement, range?: AbstractRange) {
  const ends = [range?.startContainer, range?.endContainer].filter((node) => node !== undefined);
  const blocks = ends.map((node) => elementAt(node)?.closest(BLOCKS) ?? area);
  const pieces = blocks.flatMap((block) => [...block.querySelectorAll(PIECE)]);
  // In a long text, the change of style takes a while.
  if (!pieces.length) return;
  const isJoin = blocks[0] !== blocks[1];
  if (isJoin) for (const piece of pieces) if (!piece.nextSibling) piece.after(HOLDER);
  const unprotect = () => {
    area.classList.remove('guards-pieces');
    if (isJoin) dropLastHolders(area);
  };
  area.classList.add('guards-pieces');
  area.addEventListener('input', unprotect, { capture: true, once: true });
  // If there was nothing to edit.
  setTimeout(unprotect);
}

function removePiece(piece: HTMLElement) {
  const parent = piece.parentElement;
  putCaret((holder) => piece.replaceWith(holder));
  if (!parent || visible(parent.textContent) || parent.querySelector('*')) return;
  parent.replaceChildren(document.createElement('br'));
  document.getSelection()?.collapse(parent, 0);
}

/** What Backspace or Delete erases at a piece: all of it, where browsers may take letters off it. */
export function erasureAt({ startContainer: node, startOffset: offset }: Range, isBack: boolean) {
  const around = pieceAround(node);
  if (around) return () => removePiece(around);
  const side = isBack ? 'previousSibling' : 'nextSibling';
  let beside: Node | null | undefined = node.childNodes[isBack ? offset - 1 : offset];
  if (node instanceof Text) {
    if (visible(isBack ? node.data.slice(0, offset) : node.data.slice(offset))) return undefined;
    beside = node[side];
  }
  while (beside instanceof Text && !visible(beside.data)) beside = beside[side];
  const piece = beside;
  return isPiece(piece) ? () => removePiece(piece) : undefined;
}
