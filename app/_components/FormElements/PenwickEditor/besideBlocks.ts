import { BLOCKS } from './blocks';
import type { Editor } from './createEditor';
import { closestToCaret } from './selection';

/** The caret can't stand beside these: browsers stop in them, or write outside any paragraph. */
const CLOSED = 'pre, blockquote, table, hr';

/** Marks an empty line beside such a block. It isn't part of the value, and goes with the caret. */
const SPARE = 'data-spare-line';
const SPARE_LINES = new RegExp(`<p ${SPARE}="">(?:<br>)?</p>`, 'g');

type Side = 'previousSibling' | 'nextSibling';

const isBlank = ({ textContent }: Node) => !textContent?.replaceAll('\uFEFF', '').trim();

function beside(node: Node, side: Side) {
  let found = node[side];
  while (found instanceof Text && isBlank(found)) found = found[side];
  return found;
}

/** The block itself, or the first or last one in a `div`. */
function edgeOf(block: Node | null, side: Side): Node | null {
  if (!(block instanceof HTMLDivElement)) return block;
  return edgeOf(side === 'nextSibling' ? block.lastElementChild : block.firstElementChild, side);
}

function isClosed(block: Node | null, side: Side) {
  const edge = edgeOf(block, side);
  return !edge || (edge instanceof Element && edge.matches(CLOSED));
}

function addSpareLine(area: HTMLElement, before: Node | null) {
  const line = document.createElement('p');
  line.setAttribute(SPARE, '');
  line.append(document.createElement('br'));
  return area.insertBefore(line, before);
}

function topLevelBlock(area: HTMLElement, node: Node | null) {
  let block = node;
  while (block && block.parentNode !== area) block = block.parentNode;
  return block;
}

/** Adds a line wherever the caret may need one as it moves on to this side. */
function addSpareLines(area: HTMLElement, side: Side) {
  let block = topLevelBlock(area, document.getSelection()?.anchorNode ?? null);
  while (block) {
    const next = beside(block, side);
    const [above, below] = side === 'nextSibling' ? [block, next] : [next, block];
    if (isClosed(above, 'nextSibling') && isClosed(below, 'previousSibling'))
      addSpareLine(area, below);
    block = next;
  }
}

function removeSpareLines(area: HTMLElement) {
  const { anchorNode, isCollapsed } = document.getSelection() ?? {};
  // While the focus is elsewhere, such as in a popup, the caret may still return to the line.
  if (!anchorNode || !area.contains(anchorNode)) return;
  for (const line of area.querySelectorAll(`[${SPARE}]`)) {
    if (!isCollapsed || !line.contains(anchorNode)) line.remove();
  }
}

/** Puts the caret where it arrives when it moves into a block towards this side. */
function enterBlock(block: Node, side: Side) {
  const isForward = side === 'nextSibling';
  const inner = block instanceof Element ? [...block.querySelectorAll('td, th, code')] : [];
  const selection = document.getSelection();
  selection?.selectAllChildren(inner.at(isForward ? 0 : -1) ?? block);
  if (isForward) selection?.collapseToStart();
  else selection?.collapseToEnd();
}

/** Browsers also stop between two blocks, where a text would stand outside any paragraph. */
function leaveGap(area: HTMLElement, side: Side) {
  const selection = document.getSelection();
  if (!selection?.isCollapsed || selection.anchorNode !== area) return;
  const offset = selection.anchorOffset;
  let block: Node | null = area.childNodes[side === 'nextSibling' ? offset : offset - 1] ?? null;
  while (block && (block instanceof Text ? isBlank(block) : block.nodeName === 'HR'))
    block = block[side];
  if (block) enterBlock(block, side);
}

/** Puts the caret into the paragraph below a block. */
export function moveCaretBelow({ editor: area }: Editor, block: Node) {
  const next = beside(topLevelBlock(area, block) ?? block, 'nextSibling');
  const line = isClosed(next, 'previousSibling') ? addSpareLine(area, next) : next;
  if (line) document.getSelection()?.collapse(line, 0);
}

/** Lets the caret leave code, quotes and tables, wherever there is no paragraph beside them. */
export function writeBesideBlocks(editor: Editor) {
  const area: HTMLElement = editor.editor;
  const listening = new AbortController();
  const { signal } = listening;
  editor.e.on('beforeDestruct', () => listening.abort());

  let moving: Side | undefined;
  const endMove = () => {
    if (moving) leaveGap(area, moving);
    moving = undefined;
    removeSpareLines(area);
  };
  const makeRoom = (side: Side) => {
    addSpareLines(area, side);
    moving = side;
    // The browser moves the caret after this event, and paints after this callback.
    requestAnimationFrame(endMove);
  };
  area.addEventListener('keydown', ({ key, shiftKey }) => {
    endMove();
    if (shiftKey) return;
    if (/^(?:ArrowDown|ArrowRight|PageDown|End)$/.test(key)) makeRoom('nextSibling');
    if (/^(?:ArrowUp|ArrowLeft|PageUp|Home)$/.test(key)) makeRoom('previousSibling');
  });
  area.addEventListener('mousedown', ({ clientY }) => {
    const { firstElementChild: first, lastElementChild: last } = area;
    if (!first || !last) return;
    const isBelow = clientY > last.getBoundingClientRect().bottom;
    const isAbove = clientY < first.getBoundingClientRect().top;
    if (isBelow && isClosed(last, 'nextSibling')) addSpareLine(area, null);
    if (isAbove && isClosed(first, 'previousSibling')) addSpareLine(area, first);
  });
  document.addEventListener('selectionchange', () => removeSpareLines(area), { signal });

  // Something is about to be written in the line.
  const keepLine = () => area.querySelector(`[${SPARE}]`)?.removeAttribute(SPARE);
  area.addEventListener('beforeinput', keepLine);
  editor.e.on('beforeEnter internalUpdate', () => void keepLine());
  editor.e.on('afterGetValueFromEditor', (data: { value: string }) => {
    data.value = data.value.replace(SPARE_LINES, '');
  });
}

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
