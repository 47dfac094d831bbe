import type { Editor } from './createEditor';
import { isAboveSubItems } from './lists';
import { closestToCaret } from './selection';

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

function beforeEnter(editor: Editor) {
  // Jodit would remove the whole block if all of its text is selected.
  if (closestToCaret(editor, 'pre')) editor.s.range.deleteContents();
  // Jodit would run the text into its sub-items. `true` leaves the key to the browser.
  return isAboveSubItems(editor) || undefined;
}

/** At the end of a code block, Jodit puts the new line after the `code` element. */
function keepLinesInCode(editor: Editor) {
  const code = closestToCaret(editor, 'pre')?.querySelector(':scope > code');
  if (!code?.nextSibling) return;
  editor.s.save();
  while (code.nextSibling) code.append(code.nextSibling);
  editor.s.restore();
}

/** Corrects what Jodit does at some keys. */
export function correctKeys(editor: Editor) {
  editor.e.on('beforeEnter', () => beforeEnter(editor));
  editor.e.on('afterEnter', () => keepLinesInCode(editor));
  editor.e.on('afterCommand', (command: string) => {
    if (command === 'delete') keepSpaces();
  });
}
