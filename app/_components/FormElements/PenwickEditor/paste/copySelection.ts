import type { Editor } from '../createEditor';
import { extendOverItems, markParts } from '../lists';
import { edit, endInParagraph, rangeOf, select } from '../selection';

/** Elements that the selected content would lose its meaning without. */
const CONTEXT = 'a, span, strong, b, em, i, u, s, sub, sup, code, ul, ol, tr, tbody, thead, table';

/**
 * Handles copy and cut. The browser's own copy inlines computed styles, so the theme's colours
 * would end up in the text that it is pasted into.
 */
export function copySelection(editor: Editor, event: ClipboardEvent) {
  const range = rangeOf(editor);
  if (!range || range.collapsed || !event.clipboardData) return;
  const isCut = event.type === 'cut';
  const copiedRange = range.cloneRange();
  endInParagraph(copiedRange);
  if (isCut && extendOverItems(editor, copiedRange)) select(copiedRange);
  let copied: Node = copiedRange.cloneContents();
  const common = copiedRange.commonAncestorContainer;
  let around = common instanceof Element ? common : common.parentElement;
  for (; around?.matches(CONTEXT); around = around.parentElement) {
    const shell = around.cloneNode();
    shell.appendChild(copied);
    copied = shell;
  }
  const box = document.createElement('div');
  box.append(copied);
  markParts(box, copiedRange);
  event.clipboardData.setData('text/html', box.innerHTML.replaceAll('\uFEFF', ''));
  event.clipboardData.setData(
    'text/plain',
    String(document.getSelection()).replaceAll('\uFEFF', ''),
  );
  event.preventDefault();
  if (isCut) edit(editor, () => editor.execCommand('delete'));
}
