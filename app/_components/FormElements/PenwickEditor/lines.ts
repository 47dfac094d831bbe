import {
  areaAround,
  closest,
  copyOf,
  elementAt,
  isBlank,
  isBlankText,
  isBlock,
  LINES,
  type Side,
} from './blocks';
import { pieceAround, visible } from './pickedPieces';
import { leavesIn } from './selection';

const PICTURES = 'img, iframe, hr';

export const isCode = (node: Node) => Boolean(closest(node, 'pre'));

/** Browsers fold white space, except in code. A no-break space is always seen. */
const isSeen = (leaf: Node) =>
  leaf instanceof Text
    ? isCode(leaf) || /[^ \t\r\n]/.test(leaf.data)
    : elementAt(leaf)?.matches(PICTURES);

/** The text around a node, from one block to the next. */
export function lineAt(node: Node) {
  const box = closest(node, LINES) ?? areaAround(node) ?? node;
  let child = node;
  while (child !== box && child.parentNode && child.parentNode !== box) child = child.parentNode;
  const nodes: Node[] = [...box.childNodes];
  const at = nodes.indexOf(child);
  const end = nodes.findIndex((other, index) => index >= at && isBlock(other));
  const line = document.createRange();
  line.setStart(box, nodes.slice(0, Math.max(at, 0)).findLastIndex(isBlock) + 1);
  line.setEnd(box, end < 0 ? nodes.length : end);
  return line;
}

/** Whether there is nothing to read in it, but perhaps a space that holds it open. */
export function isBlankLine(line: Range) {
  const content = line.cloneContents();
  return isBlank(content) && !content.querySelector(PICTURES);
}

/** The texts, pictures and line breaks on this side of a node, the nearest first. */
function* leavesBeside(node: Node, side: Side) {
  const leaves = leavesIn(areaAround(node) ?? node);
  leaves.currentNode = node;
  for (;;) {
    const leaf = side === 'nextSibling' ? leaves.nextNode() : leaves.previousNode();
    if (!leaf) return;
    if (!(leaf instanceof Text) || visible(leaf.data)) yield leaf;
  }
}

function* leavesInLine(node: Node, side: Side, line: Range) {
  for (const leaf of leavesBeside(node, side)) {
    if (line.comparePoint(leaf, 0)) return;
    yield leaf;
  }
}

/** What is next to a node within its line, white space too. */
export function leafBeside(node: Node, side: Side, line: Range) {
  const [leaf] = leavesInLine(node, side, line);
  return leaf;
}

/** Whether a line goes on behind a line break, which else only holds its last line open. */
function isFollowed(br: Node, line: Range) {
  for (const leaf of leavesInLine(br, 'nextSibling', line))
    if (isSeen(leaf) || leaf.nodeName === 'BR') return true;
  return false;
}

/** What a reader sees next to a node within its line. */
export function seenBeside(node: Node, side: Side, line: Range): Node | undefined {
  let space: Node | undefined;
  for (const leaf of leavesInLine(node, side, line)) {
    if (isSeen(leaf)) return space ?? leaf;
    if (leaf.nodeName === 'BR')
      return side === 'previousSibling' || isFollowed(leaf, line) ? leaf : undefined;
    space ??= leaf;
  }
  return undefined;
}

/** What is next to the caret, past white space. */
function besideCaret({ startContainer: node, startOffset: offset }: Range, side: Side) {
  const isForward = side === 'nextSibling';
  if (node instanceof Text) {
    const rest = isForward ? node.data.slice(offset) : node.data.slice(0, offset);
    if (visible(rest).trim()) return node;
  }
  let leaf = node;
  const child = node.childNodes[isForward ? offset : offset - 1];
  if (child) leaf = child;
  const edge = isForward && child ? 'firstChild' : 'lastChild';
  while ((child || isForward) && leaf[edge]) leaf = leaf[edge];
  if (child && !isBlankText(leaf)) return leaf;
  for (const next of leavesBeside(leaf, side)) if (!isBlankText(next)) return next;
  return undefined;
}

/** The picked piece that the caret is in, or next to. */
export const pieceBeside = (caret: Range) =>
  [besideCaret(caret, 'previousSibling'), besideCaret(caret, 'nextSibling')]
    .map((leaf) => leaf && pieceAround(leaf))
    .find(Boolean);

/** What the next line on this side begins or ends with. */
export function leafBeyond(node: Node, side: Side, line: Range) {
  for (const leaf of leavesBeside(node, side))
    if (line.comparePoint(leaf, 0) && (isSeen(leaf) || leaf.nodeName === 'BR')) return leaf;
  return undefined;
}

/** The text between a node and the next line break on this side. */
export function toLineBreak(node: Node, side: Side, line: Range) {
  const isForward = side === 'nextSibling';
  const rest = copyOf(line);
  for (const leaf of leavesInLine(node, side, line)) {
    const feed =
      leaf instanceof Text && isCode(leaf)
        ? leaf.data[isForward ? 'indexOf' : 'lastIndexOf']('\n')
        : -1;
    if (leaf.nodeName !== 'BR' && feed < 0) continue;
    rest.selectNode(leaf);
    if (feed >= 0) {
      rest.setStart(leaf, feed);
      rest.setEnd(leaf, feed + 1);
    }
    rest.collapse(isForward);
    break;
  }
  if (isForward) rest.setStartAfter(node);
  else rest.setEndBefore(node);
  return rest;
}
