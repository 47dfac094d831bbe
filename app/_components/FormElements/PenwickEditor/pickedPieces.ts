/** A picked mention, hashtag or emoji. The text of a picked code block can be edited. */
const PIECE = 'span.fr-deletable';

/** Holds the caret beside a piece. Without it, browsers type into the piece. Not part of the value. */
const HOLDER = '\uFEFF';
const visible = (text: string) => text.replaceAll(HOLDER, '');

const isPiece = (node?: Node | null): node is HTMLElement =>
  node instanceof HTMLElement && node.matches(PIECE);
const pieceAround = (node: Node) =>
  (node instanceof Element ? node : node.parentElement)?.closest<HTMLElement>(PIECE);

function putCaret(place: (holder: Text) => void) {
  const holder = document.createTextNode(HOLDER);
  place(holder);
  document.getSelection()?.collapse(holder, 1);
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

function removePiece(piece: HTMLElement) {
  const parent = piece.parentElement;
  putCaret((holder) => piece.replaceWith(holder));
  if (!parent || visible(parent.textContent) || parent.querySelector('*')) return;
  parent.replaceChildren(document.createElement('br'));
  document.getSelection()?.collapse(parent, 0);
}

/**
 * What Backspace or Delete erases where Jodit would be wrong: it takes letters off a piece, which
 * goes as a whole, and erases in an element when only a space is between it and the caret.
 */
export function erasureAt({ startContainer: node, startOffset: offset }: Range, isBack: boolean) {
  const around = pieceAround(node);
  if (around) return () => removePiece(around);

  const children = node instanceof Text ? undefined : node.childNodes;
  let sibling: Node | null = children ? (children[isBack ? offset - 1 : offset] ?? null) : node;
  while (sibling instanceof Text) sibling = isBack ? sibling.previousSibling : sibling.nextSibling;
  if (!(sibling instanceof Element)) return undefined;

  const between = document.createRange();
  between.setStart(node, offset);
  if (isBack) between.setStartAfter(sibling);
  else between.setEndBefore(sibling);
  const text = visible(between.toString());
  if (!text && isPiece(sibling)) return () => removePiece(sibling);
  if (!/^[ \u00a0]+$/.test(text)) return undefined;
  return () => {
    between.deleteContents();
    putCaret((holder) => between.insertNode(holder));
    const rest = document.createTextNode('\u00a0'.repeat(text.length - 1));
    if (isBack) sibling.after(rest);
    else sibling.before(rest);
  };
}
