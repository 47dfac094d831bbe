import { closest, copyOf, isEmpty, LINES, type Side } from './blocks';
import { isCode, leafBeside, lineAt, seenBeside } from './lines';
import { HOLDER, pieceAround } from './pickedPieces';

const NBSP = '\u00a0';

/** Marks a place while the text around it changes. */
export function mark(place: Range, isEnd = false) {
  const marker = document.createTextNode('');
  const at = copyOf(place);
  at.collapse(!isEnd);
  at.insertNode(marker);
  return marker;
}

/** Browsers hide a space at either end of a line, and the second of two. */
function showSpace(marker: Text, line: Range) {
  if (isCode(marker)) return;
  const typed = marker.data && marker;
  const spaceAt = (leaf: Node | undefined, at: number) => {
    if (!leaf || leaf.nodeName === 'BR') return true;
    const isText = leaf instanceof Text && !pieceAround(leaf);
    return isText && /\s/.test(leaf.data.at(at) ?? '') && leaf;
  };
  const show = (before: Node | undefined, after: Node | undefined) => {
    const [left, right] = [spaceAt(before, -1), spaceAt(after, 0)];
    if (!left || !right) return;
    if (right !== true) right.replaceData(0, 1, NBSP);
    else if (left !== true) left.replaceData(left.length - 1, 1, NBSP);
  };
  const before = leafBeside(marker, 'previousSibling', line);
  if (typed) show(before, typed);
  show(typed || before, leafBeside(marker, 'nextSibling', line));
}

/** An empty line needs a line break to hold it open. Returns whether it is one. */
export function holdLineOpen(marker: Text, line: Range) {
  const before = seenBeside(marker, 'previousSibling', line);
  const isBehindBreak =
    !before || before.nodeName === 'BR' || (isCode(before) && before.textContent?.endsWith('\n'));
  const isEmptyLine = !marker.data && isBehindBreak && !seenBeside(marker, 'nextSibling', line);
  if (isEmptyLine && !leafBeside(marker, 'nextSibling', line))
    marker.after(document.createElement('br'));
  return isEmptyLine;
}

/** No other line needs it. */
function dropLineHolder(marker: Text, line: Range) {
  const next = leafBeside(marker, 'nextSibling', line);
  if (next?.nodeName === 'BR' && !leafBeside(next, 'nextSibling', line))
    next.parentNode?.removeChild(next);
}

/** Whether a link begins or ends with a marker in it. */
export function isAtEdgeOf(link: Element, marker: Text, side: Side) {
  const content = document.createRange();
  content.selectNodeContents(link);
  return !leafBeside(marker, side, content);
}

/** Browsers would write behind a link if the caret is at its end. */
function holdLinkOpen(link: Element, caret: Range) {
  const rest = document.createRange();
  rest.selectNodeContents(link);
  rest.setStart(caret.startContainer, caret.startOffset);
  if (!String(rest)) link.append(HOLDER);
}

/** Puts the caret in the place of a marker, behind what is typed there. An input method writes later. */
export function putCaretAt(marker?: Text, typed = '', isWriting = Boolean(typed)) {
  const erased = closest(marker, 'a');
  if (erased && !isWriting && isEmpty(erased)) erased.replaceWith(...erased.childNodes);
  const around = marker?.parentElement;
  if (!marker || !around) return;
  const link = closest(around, 'a');
  marker.data = typed;
  // What is written next has the look of an erased word.
  const isLook = !typed && !around.matches(LINES) && isEmpty(around);
  // A line break would stay behind what an input method writes in a link.
  if (isLook && isWriting) marker.data = HOLDER;
  const line = lineAt(marker);
  if (!holdLineOpen(marker, line)) dropLineHolder(marker, line);
  if (!isLook) showSpace(marker, line);
  // Browsers would write in front of a link if the caret is at its start.
  const isFirst = !typed && link && isAtEdgeOf(link, marker, 'previousSibling');
  if (isLook || isFirst) marker.data = HOLDER;
  const caret = document.createRange();
  const [before, after] = [marker.previousSibling, marker.nextSibling];
  if (marker.data) caret.setStart(marker, marker.length);
  else if (before instanceof Text) caret.setStart(before, before.length);
  else if (after instanceof Text) caret.setStart(after, 0);
  else caret.setStartBefore(marker);
  caret.collapse(true);
  if (!marker.data) marker.remove();
  around.normalize();
  if (link) holdLinkOpen(link, caret);
  document.getSelection()?.collapse(caret.startContainer, caret.startOffset);
}
