import { BLOCKS, closest, copyOf, elementAt, type Side } from './blocks';
import { isAtEdgeOf, mark, putCaretAt } from './caretPlace';
import { CELLS, eraseText, removeEmpty } from './erase';
import { isBlankLine, leafBeyond, lineAt, seenBeside, toLineBreak } from './lines';
import { isBeforeRest } from './lists';
import { keepPiecesWhole, outsideOf, pieceAround } from './pickedPieces';

const WITH_EMOJI = /\p{Extended_Pictographic}|\p{Regional_Indicator}/u;

/** What the browser takes for a letter, a word or a line beside the caret. */
function unitBeside(marker: Text, side: Side, { inputType }: InputEvent, hint?: Range) {
  const isBack = side === 'previousSibling';
  const granularity = /Line/.test(inputType)
    ? 'lineboundary'
    : /Word/.test(inputType)
      ? 'word'
      : 'character';
  const isUsable =
    hint && !hint.collapsed && granularity !== 'lineboundary' && !WITH_EMOJI.test(String(hint));
  if (isUsable) return hint;
  const selection = document.getSelection();
  const place = document.createRange();
  place.selectNode(marker);
  selection?.collapse(place.startContainer, isBack ? place.startOffset : place.endOffset);
  selection?.modify('extend', isBack ? 'backward' : 'forward', granularity);
  return copyOf(selection?.getRangeAt(0));
}

function eraseUpTo(marker: Text, side: Side, range: Range) {
  if (side === 'previousSibling') range.setEndBefore(marker);
  else range.setStartAfter(marker);
  marker.remove();
  return eraseText(range);
}

/** Erases what is next to the caret in its line. */
function eraseBeside(marker: Text, side: Side, event: InputEvent, leaf: Node, hint?: Range) {
  const isBack = side === 'previousSibling';
  const piece = pieceAround(leaf);
  const range = document.createRange();
  if (piece || !(leaf instanceof Text)) range.selectNode(piece ?? leaf);
  else {
    const line = toLineBreak(marker, side, lineAt(marker));
    const unit = unitBeside(marker, side, event, hint);
    range.setStart(line.startContainer, line.startOffset);
    range.setEnd(line.endContainer, line.endOffset);
    // Browsers may name a place beyond the line.
    if (!String(range)) {
      // Such as a line feed in code.
      range.setStart(leaf, isBack ? leaf.length - 1 : 0);
      range.setEnd(leaf, isBack ? leaf.length : 1);
    } else if (unit && isBack && range.comparePoint(unit.startContainer, unit.startOffset) === 0)
      range.setStart(unit.startContainer, unit.startOffset);
    else if (unit && !isBack && range.comparePoint(unit.endContainer, unit.endOffset) === 0)
      range.setEnd(unit.endContainer, unit.endOffset);
    keepPiecesWhole(range);
  }
  return eraseUpTo(marker, side, range);
}

/** Erases what parts a line from the next one on this side. */
function joinLine(marker: Text, side: Side) {
  const isBack = side === 'previousSibling';
  const line = lineAt(marker);
  const leaf = leafBeyond(marker, side, line);
  if (!leaf) return marker;
  if (leaf.nodeName === 'HR') {
    leaf.parentNode?.removeChild(leaf);
    return marker;
  }
  const next = lineAt(leaf);
  const boxOf = (part: Range) => elementAt(part.startContainer);
  // An empty line goes, and the other one stays what it is.
  const canGo = (part: Range) => {
    const box = boxOf(part);
    return isBlankLine(part) && box && !box.matches(CELLS) && !box.querySelector(BLOCKS);
  };
  const place = document.createRange();
  place.selectNode(pieceAround(leaf) ?? leaf);
  place.collapse(!isBack || leaf.nodeName === 'BR');
  if (canGo(line)) {
    const box = boxOf(line);
    marker.remove();
    line.deleteContents();
    const caret = mark(place);
    removeEmpty(box, caret);
    return caret;
  }
  if (canGo(next)) {
    next.deleteContents();
    removeEmpty(boxOf(next), marker);
    return marker;
  }
  // No text moves into or out of code or a cell.
  const closedAround = (part: Range) => closest(part.startContainer, `${CELLS}, pre`);
  if (closedAround(line) !== closedAround(next)) return marker;
  const lower = isBack ? line : next;
  if (!lower.startOffset && isBeforeRest(lower.startContainer)) return marker;
  return eraseUpTo(marker, side, place);
}

/** Moves a marker out of the link that begins or ends there, since nothing in that was corrected. */
function leaveLink(marker: Text) {
  const link = closest(marker, 'a');
  if (link && isAtEdgeOf(link, marker, 'nextSibling')) link.after(marker);
  else if (link && isAtEdgeOf(link, marker, 'previousSibling')) link.before(marker);
  return marker;
}

export function eraseAtCaret(caret: Range, event: InputEvent) {
  const side = event.inputType.endsWith('Backward') ? 'previousSibling' : 'nextSibling';
  const place = outsideOf(caret);
  const hint = place === caret ? copyOf(event.getTargetRanges()[0]) : undefined;
  const marker = mark(place);
  const leaf = seenBeside(marker, side, lineAt(marker));
  putCaretAt(
    leaf ? eraseBeside(marker, side, event, leaf, hint) : leaveLink(joinLine(marker, side)),
  );
}
