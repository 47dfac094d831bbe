import {
  BLOCKS,
  beside,
  closest,
  copyOf,
  createEmptyLine,
  elementAt,
  enterBlock,
  isAtEdge,
  isEmpty,
} from '../blocks';
import type { Editor } from '../createEditor';
import { CELLS } from '../erase';
import { extendOverItems, markParts } from '../lists';
import { keepPiecesWhole } from '../pickedPieces';
import { edit, endInParagraph, isSelected, rangeOf, selectsLines } from '../selection';

/** Elements that the selected content would lose its meaning without. */
const CONTEXT = 'a, span, strong, b, em, i, u, s, sub, sup, code, ul, ol, tr, tbody, thead, table';

export const HEADINGS = 'h1, h2, h3, h4, h5, h6';

/** Blocks that are copied as such with all of their content. Words of theirs are only words. */
const KINDS = `p, pre, blockquote, ${HEADINGS}, div:not(:has(${BLOCKS}))`;

/** Blocks that the text below doesn't belong to. */
const WHOLE = `p, div, pre, blockquote, ul, ol, li, table, tr, ${HEADINGS}`;

/** Marks the copied words of a paragraph or a heading. They stay one only where they get a line of their own. */
export const WORDS = 'fr-words';
/** Marks a paragraph that was copied with its line, and so also stays one beside another. */
export const LINE = 'fr-line';

export const contentOf = (node: ParentNode & Node) =>
  `${node.textContent?.trim()} ${node.querySelectorAll('img, iframe').length}`;
const hasLines = (code: ParentNode & Node) =>
  Boolean(code.textContent?.includes('\n') || code.querySelector('br'));

function lineOf(words: Node) {
  const line = Object.assign(document.createElement('p'), { className: LINE });
  line.append(words);
  return line;
}

/** Copies what is in a range, but for cells that are not selected. */
function copyContents(range: Range) {
  const copied = range.cloneContents();
  const cells = [...(elementAt(range.commonAncestorContainer)?.querySelectorAll(CELLS) ?? [])];
  const copies = copied.querySelectorAll(CELLS);
  for (const [index, cell] of cells.filter((cell) => range.intersectsNode(cell)).entries())
    if (!isSelected(cell, range)) copies[index]?.remove();
  return copied;
}

/** Leaves out a list, an item, a table or another block of which only the end is selected. */
function startInText(range: Range) {
  const { startContainer, commonAncestorContainer: common } = range;
  const line = closest(startContainer, BLOCKS);
  if (!line || isEmpty(line)) return;
  const partOf = (node: Node) =>
    [...node.childNodes].find((child) => child.contains(startContainer));
  const isEnded = (node: Node) =>
    node instanceof Element && node.matches(WHOLE) && isAtEdge(node, range, 'nextSibling');
  let block = partOf(common);
  // Items of one list are copied with the line break between them.
  if (block?.nodeName === 'LI') return;
  while (block && !isEnded(block)) block = partOf(block);
  if (block) range.setStartAfter(block);
}

/** Of a block that the selection only touches, nothing is copied but its end. */
function dropEmptyBlocks(copied: Element) {
  for (const block of copied.querySelectorAll('p:empty, :is(ul, ol, tr):empty')) {
    if (block.matches('p') && block.previousElementSibling)
      block.append(document.createElement('br'));
    else block.remove();
  }
}

/** Leaves an empty line where a block was, unless the line was selected too. */
function removeBlock(block: Element, isLine: boolean) {
  for (const side of ['nextSibling', 'previousSibling'] as const) {
    const next = isLine && beside(block, side);
    if (!next) continue;
    block.remove();
    return enterBlock(next, side);
  }
  const line = createEmptyLine();
  block.replaceWith(line);
  document.getSelection()?.collapse(line, 0);
}

/**
 * Copies the selection to the clipboard or a drag, and returns the copy with what removes the original.
 * The browser's own copy inlines computed styles, so the theme's colours would end up in the text that
 * it is pasted into.
 */
export function copySelected(editor: Editor, data: DataTransfer, isCut: boolean) {
  const range = rangeOf(editor);
  if (!range || range.collapsed) return undefined;
  const isLine = selectsLines(editor, range);
  const copiedRange = copyOf(range);
  keepPiecesWhole(copiedRange);
  endInParagraph(copiedRange);
  startInText(copiedRange);
  const removeItems = isCut ? extendOverItems(copiedRange) : undefined;
  let copied: ParentNode & Node = copyContents(copiedRange);
  const common = copiedRange.commonAncestorContainer;
  const block = closest(common, KINDS);
  const isWhole = block && contentOf(block) === contentOf(copied);
  const kind = isWhole || (block?.matches('pre') && hasLines(copied)) ? block : undefined;
  let around = elementAt(common);
  for (
    ;
    around && (kind?.contains(around) || around.matches(CONTEXT));
    around = around.parentElement
  ) {
    const shell = around.cloneNode() as Element;
    if (shell.matches(`p, div, ${HEADINGS}`)) shell.className = isLine ? LINE : WORDS;
    shell.appendChild(copied);
    copied = shell;
  }
  const isItem = closest(common, BLOCKS)?.matches('li') && !copied.querySelector(BLOCKS);
  const box = document.createElement('div');
  box.append(isLine && isItem ? lineOf(copied) : copied);
  markParts(box, copiedRange);
  box.innerHTML = box.innerHTML.replaceAll('\uFEFF', '');
  dropEmptyBlocks(box);
  data.setData('text/html', box.innerHTML);
  data.setData('text/plain', String(document.getSelection()).replaceAll('\uFEFF', ''));
  const erase = () => (isWhole ? removeBlock(block, isLine) : void editor.execCommand('delete'));
  return { copy: box, remove: removeItems ?? erase };
}

/** Handles copy and cut. */
export function copySelection(editor: Editor, event: ClipboardEvent) {
  const isCut = event.type === 'cut';
  const selected = event.clipboardData && copySelected(editor, event.clipboardData, isCut);
  if (!selected) return;
  event.preventDefault();
  if (isCut) edit(editor, selected.remove);
}
