import type { Editor } from './createEditor';
import { isAboveSubItems } from './lists';
import { closestIn, closestToCaret, edit } from './selection';

/** Keeps the spaces beside deleted words, which browsers would not show at the edge of a line. */
function keepSpaces() {
  const { anchorNode: parent, anchorOffset: offset = 0 } = document.getSelection() ?? {};
  if (!(parent instanceof Element) || parent.closest('pre')) return;
  const [before, after] = [parent.childNodes[offset - 1], parent.childNodes[offset]];
  const startsWithSpace = after instanceof Text && after.data.startsWith(' ');
  if (before instanceof Text && before.data.endsWith(' ') && (!after || startsWithSpace))
    before.replaceData(before.length - 1, 1, '\u00a0');
  else if (!before && startsWithSpace) after.replaceData(0, 1, '\u00a0');
}

/** Jodit would split the list item around code or a table, and the code itself at Shift+Enter. */
function breakLine(editor: Editor, { shiftKey }: KeyboardEvent) {
  const block = closestToCaret(editor, 'li, td, th, pre, blockquote');
  if (!block || block.matches('li') || !(shiftKey || closestIn(editor, block, 'li'))) return false;
  edit(editor, () => {
    editor.nativeExecCommand('insertLineBreak');
    keepLinesInCode(editor);
  });
  return true;
}

function beforeEnter(editor: Editor, event: KeyboardEvent) {
  // Jodit would remove the whole block if all of its text is selected.
  if (closestToCaret(editor, 'pre')) editor.s.range.deleteContents();
  if (breakLine(editor, event)) return false;
  // Jodit would run the text into its sub-items. `true` leaves the key to the browser.
  return isAboveSubItems(editor) || undefined;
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
  editor.e.on('beforeEnter', (event: KeyboardEvent) => beforeEnter(editor, event));
  editor.e.on('afterEnter', () => keepLinesInCode(editor));
  // Delete at the end of a list would make a paragraph of its last item.
  editor.e.on('backSpaceBeforeCases', (isBack: boolean) => {
    editor.o.delete.disableCases = new Set(isBack ? [] : ['unwrap-first-list-item']);
  });
  editor.e.on('afterCommand', (command: string) => {
    if (command !== 'delete') return;
    keepSpaces();
    keepLinesInCode(editor);
  });
}
