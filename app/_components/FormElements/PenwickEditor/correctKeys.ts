import { BLOCKS, elementAt, isBlock, wrapTexts } from './blocks';
import { breakLineAt } from './caretPlace';
import type { Editor } from './createEditor';
import { keepSpacesBeside } from './lineEnds';
import { isAboveSubItems, splitItem } from './lists';
import { closestIn, closestToCaret, edit, rangeOf } from './selection';

/** Jodit would split the list item around code or a table, and the code itself at Shift+Enter. */
function breakLine(editor: Editor, { shiftKey }: KeyboardEvent) {
  const block = closestToCaret(editor, 'li, td, th, pre, blockquote');
  if (!block || block.matches('li') || !(shiftKey || closestIn(editor, block, 'li'))) return false;
  edit(editor, () => {
    editor.execCommand('delete');
    const range = rangeOf(editor);
    if (range) breakLineAt(range);
  });
  return true;
}

/**
 * Jodit drops a text of white space at the end of a line, such as the space behind a mention. Call it
 * before it breaks the line, and the returned function afterwards.
 */
function keepLastSpace(editor: Editor) {
  const text = rangeOf(editor)?.startContainer;
  const before = text instanceof Text && !text.data.trim() && text.previousSibling;
  return () => {
    if (before && !text.isConnected) before.after(text);
  };
}

const lastElement = (block?: Element | null) => {
  const last = block?.lastChild;
  return last instanceof Element && !isBlock(last) && !last.matches('br, img') ? last : undefined;
};

/** Jodit leaves an empty element if it breaks a line where a bold word begins or ends. */
function dropEmptyElements() {
  const selection = document.getSelection();
  const above = elementAt(selection?.anchorNode)?.closest(BLOCKS)?.previousElementSibling;
  for (let last = lastElement(above); last && !last.hasChildNodes(); last = lastElement(above))
    last.remove();
  let node = selection?.anchorNode;
  while (node instanceof Element && !node.hasChildNodes() && !isBlock(node)) {
    const empty = node;
    node = node.parentNode;
    selection?.collapse(node, [...(node?.childNodes ?? [])].indexOf(empty));
    empty.remove();
  }
}

/** Jodit would leave an extra line if it breaks a text that is outside any paragraph. */
function addParagraph(editor: Editor) {
  if (closestToCaret(editor, BLOCKS)) return;
  editor.s.save();
  const marker = editor.editor.querySelector('[data-jodit-selection_marker]');
  if (marker) wrapTexts(editor.editor, marker);
  editor.s.restore();
}

function beforeEnter(editor: Editor, event: KeyboardEvent) {
  addParagraph(editor);
  if (closestToCaret(editor, 'pre')) editor.execCommand('delete');
  const range = rangeOf(editor);
  if (range) keepSpacesBeside(range);
  if (breakLine(editor, event)) return false;
  if (!isAboveSubItems(editor)) return undefined;
  // Jodit would run the text into its sub-items. `true` leaves the key to the browser.
  if (event.shiftKey) return true;
  splitItem(editor);
  return false;
}

/** Jodit puts a new line, or a text that is joined to a code block, after the `code` element. */
function keepLinesInCode(editor: Editor) {
  const code = closestToCaret(editor, 'pre')?.querySelector(':scope > code');
  if (!code?.nextSibling) return;
  editor.s.save();
  while (code.nextSibling) code.append(code.nextSibling);
  editor.s.restore();
}

/** Corrects what Jodit does at some keys. */
export function correctKeys(editor: Editor) {
  let restoreSpace = () => {};
  editor.e.on('beforeEnter', (event: KeyboardEvent) => {
    restoreSpace = keepLastSpace(editor);
    return beforeEnter(editor, event);
  });
  editor.e.on('afterEnter', () => {
    restoreSpace();
    dropEmptyElements();
    keepLinesInCode(editor);
  });
}
