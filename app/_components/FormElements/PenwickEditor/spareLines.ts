import { showCaret } from 'app/_helpers/scrollIntoView';
import {
  beside,
  CLOSED,
  closest,
  createEmptyLine,
  edgeOf,
  enterBlock,
  hasNoLine,
  isBlankText,
  isBlock,
  type Side,
} from './blocks';
import type { Editor } from './createEditor';
import { closestToCaret, isBetweenCells } from './selection';
import { cellBeside, keepColumn } from './tableKeys';

/** Marks an empty line beside such a block. It isn't part of the value, and goes with the caret. */
const SPARE = 'data-spare-line';
const SPARE_LINES = new RegExp(`<p ${SPARE}="">(?:<br>)?</p>`, 'g');

/** The line beside a block on this side. */
function lineBeside(block: Node, side: Side) {
  let line = beside(block, side);
  while (line && hasNoLine(line)) line = beside(line, side);
  return line;
}

function isClosed(block: Node | null, side: Side) {
  const edge = edgeOf(block, side);
  return !edge || (edge instanceof Element && edge.matches(CLOSED));
}

function addSpareLine(area: Element, before: Node | null) {
  const line = createEmptyLine();
  line.setAttribute(SPARE, '');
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
    const next = lineBeside(block, side);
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

/** A caret between two blocks, where a text would be outside any paragraph, and what is beside it. */
function findGap(area: HTMLElement) {
  const selection = document.getSelection();
  const caret = selection?.isCollapsed ? selection.anchorNode : null;
  if (!(caret instanceof Element && area.contains(caret))) return undefined;
  const block = isBetweenCells(caret) ? closest(caret, 'table, hr') : undefined;
  if (block?.parentElement) return { around: block.parentElement, above: block, below: block };
  let around = caret;
  const offset = selection?.anchorOffset ?? 0;
  let above: ChildNode | null = around.childNodes[offset - 1] ?? null;
  let below: ChildNode | null = around.childNodes[offset] ?? null;
  // In a `div`, browsers only stop beside these.
  const stops = [above, below].some((node) => node instanceof Element && node.matches('table, hr'));
  if (around !== area && !(around.matches('div') && stops)) return undefined;
  if (![above, below].every((node) => !node || isBlankText(node) || isBlock(node)))
    return undefined;
  while (around !== area && around.parentElement && !(above && below)) {
    if (below) [above, below] = [around.previousSibling, around];
    else [above, below] = [around, around.nextSibling];
    around = around.parentElement;
  }
  return { around, above, below };
}

/** Browsers also stop in such a gap as the caret moves. */
function leaveGap(area: HTMLElement, side: Side) {
  const gap = findGap(area);
  let block = (side === 'nextSibling' ? gap?.below : gap?.above) ?? null;
  while (block && (hasNoLine(block) || block.nodeName === 'HR')) block = block[side];
  if (block && isBlock(block)) enterBlock(block, side);
}

/** Gives a caret that was put into a gap, such as behind a horizontal line, a line to write in. */
function fillGap(area: HTMLElement) {
  const gap = document.activeElement === area && findGap(area);
  if (!gap || !area.childElementCount) return;
  const { around, above, below } = gap;
  const lineAbove = above && hasNoLine(above) ? lineBeside(above, 'previousSibling') : above;
  const lineBelow = below && hasNoLine(below) ? lineBeside(below, 'nextSibling') : below;
  if (lineAbove && !isClosed(lineAbove, 'nextSibling')) enterBlock(lineAbove, 'previousSibling');
  else if (lineBelow && !isClosed(lineBelow, 'previousSibling'))
    enterBlock(lineBelow, 'nextSibling');
  else enterBlock(addSpareLine(around, below), 'nextSibling');
}

/** Puts the caret into the paragraph beside a block. */
export function leaveBlock({ editor: area }: Editor, block: Node, side: Side) {
  const next = lineBeside(topLevelBlock(area, block) ?? block, side);
  const isForward = side === 'nextSibling';
  const isMissing = isClosed(next, isForward ? 'previousSibling' : 'nextSibling');
  const before = isForward ? next : topLevelBlock(area, block);
  enterBlock(isMissing || !next ? addSpareLine(area, before) : next, side);
}

/** Lets the caret leave code, quotes and tables, wherever there is no paragraph beside them. */
export function writeBesideBlocks(editor: Editor) {
  const area: HTMLElement = editor.editor;
  const listening = new AbortController();
  const { signal } = listening;
  editor.e.on('beforeDestruct', () => listening.abort());

  /** What is left to do once the browser has moved the caret. */
  let correctMove: (() => void) | undefined;
  const endMove = () => {
    const correct = correctMove;
    correctMove = undefined;
    correct?.();
    fillGap(area);
    if (correct) showCaret();
    removeSpareLines(area);
  };
  area.addEventListener('keydown', ({ key, shiftKey, isComposing }) => {
    endMove();
    const isForward = /^(?:ArrowDown|ArrowRight|PageDown|End)$/.test(key);
    if (shiftKey || isComposing || !(isForward || /^(?:ArrowUp|ArrowLeft|PageUp|Home)$/.test(key)))
      return;
    const side = isForward ? 'nextSibling' : 'previousSibling';
    const cell = closestToCaret<HTMLTableCellElement>(editor, 'td, th');
    addSpareLines(area, side);
    correctMove = () => {
      const place = document.getSelection()?.anchorNode;
      if (cell && /^Arrow(?:Up|Down)$/.test(key)) {
        if (!keepColumn(editor, cell, side)) leaveBlock(editor, cell, side);
      } else if (cell && place && isBetweenCells(place)) {
        const next = cellBeside(cell, side);
        if (next) enterBlock(next, side);
        else leaveBlock(editor, cell, side);
      } else leaveGap(area, side);
    };
    // Before the next paint.
    requestAnimationFrame(endMove);
  });
  area.addEventListener('mousedown', ({ clientY }) => {
    const lines = [...area.children].filter((block) => !hasNoLine(block));
    const [first, last] = [lines[0], lines.at(-1)];
    if (!first || !last) return;
    const isBelow = clientY > last.getBoundingClientRect().bottom;
    const isAbove = clientY < first.getBoundingClientRect().top;
    if (isBelow && isClosed(last, 'nextSibling')) addSpareLine(area, null);
    if (isAbove && isClosed(first, 'previousSibling')) addSpareLine(area, first);
  });
  document.addEventListener('selectionchange', endMove, { signal });

  // Something is about to be written in the line.
  const keepLine = () => area.querySelector(`[${SPARE}]`)?.removeAttribute(SPARE);
  area.addEventListener('beforeinput', keepLine);
  editor.e.on('beforeEdit', () => void keepLine());
  editor.e.on('beforeCommand', (command: string) => {
    if (command !== 'undo' && command !== 'redo') keepLine();
  });
  editor.e.on('afterGetValueFromEditor', (data: { value: string }) => {
    data.value = data.value.replace(SPARE_LINES, '');
  });
}
