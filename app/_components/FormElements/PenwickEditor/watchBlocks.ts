import { BLOCKS, isBlock, isEmpty } from './blocks';
import type { Editor } from './createEditor';
import { closestIn } from './selection';

/** Whether a text may stand in it. A `div` can also be a box around paragraphs. */
const isLine = (block?: Element) =>
  Boolean(
    block && !block.matches('ul, ol') && !(block.matches('div') && block.querySelector(BLOCKS)),
  );

/**
 * Browsers may leave the caret outside any paragraph or list item as they erase, a table without cells, or
 * a code block without its `code`. Call it before they erase, and the returned function afterwards.
 */
export function watchBlocks(editor: Editor, range?: AbstractRange) {
  const area: HTMLElement = editor.editor;
  const start = closestIn(editor, range?.startContainer, BLOCKS);
  const wasInLine = isLine(start) || isLine(closestIn(editor, range?.endContainer, BLOCKS));
  const table = closestIn(editor, range?.endContainer, 'table');
  const code = closestIn(editor, range?.startContainer, 'pre > code');
  const codeBlock = code?.parentElement;
  return () => {
    if (code && !code.isConnected && codeBlock?.isConnected) {
      code.replaceChildren(...codeBlock.childNodes);
      codeBlock.append(code);
      document.getSelection()?.collapse(code, 0);
    }
    // The rest of a text that was erased from here on belongs to the code.
    while (code?.isConnected && code.nextSibling) code.append(code.nextSibling);
    if (table && !table.querySelector('td, th')) table.remove();
    const selection = document.getSelection();
    const node = selection?.anchorNode;
    const block = closestIn(editor, node, BLOCKS);
    if (!wasInLine || !node || !area.contains(node) || isLine(block)) return;
    const around = block ?? area;
    const children = [...around.childNodes];
    const at =
      node === around
        ? selection.anchorOffset
        : children.findIndex((child) => child.contains(node));
    const from = children.slice(0, at).findLastIndex(isBlock) + 1;
    const below = children.slice(at).find(isBlock) ?? null;
    const line = document.createElement(around.matches('ul, ol') ? 'li' : 'p');
    line.append(...children.slice(from, below ? children.indexOf(below) : undefined));
    if (!isEmpty(line)) {
      around.insertBefore(line, below);
      if (node === around) selection.collapse(line, at - from);
      return;
    }
    // All was erased, so that one goes on writing where it began.
    const isEmptied = start?.isConnected && isEmpty(start);
    const empty = isEmptied ? start : around.insertBefore(line, below);
    empty.replaceChildren(document.createElement('br'));
    selection.collapse(empty, 0);
  };
}
