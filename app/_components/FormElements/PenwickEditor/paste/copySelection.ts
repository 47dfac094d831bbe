import type { Editor } from '../createEditor';
import { extendOverItems, markParts } from '../lists';
import { closestIn, edit, endInParagraph, rangeOf, select } from '../selection';

/** Elements that the selected content would lose its meaning without. */
const CONTEXT = 'a, span, strong, b, em, i, u, s, sub, sup, code, ul, ol, tr, tbody, thead, table';

/** Blocks that are copied as such with all of their content. Words of theirs are only words. */
const KINDS = 'pre, blockquote, h1, h2, h3, h4, h5, h6';

const contentOf = (node: ParentNode & Node) =>
  `${node.textContent?.trim()} ${node.querySelectorAll('img, iframe').length}`;
const hasLines = (code: ParentNode & Node) =>
  Boolean(code.textContent?.includes('\n') || code.querySelector('br'));

/** Leaves an empty line where a block was. */
function removeBlock(block: Element) {
  const line = document.createElement('p');
  line.append(document.createElement('br'));
  block.replaceWith(line);
  document.getSelection()?.collapse(line, 0);
}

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
  let copied: ParentNode & Node = copiedRange.cloneContents();
  const common = copiedRange.commonAncestorContainer;
  const block = closestIn(editor, common, KINDS);
  const isWhole = block && contentOf(block) === contentOf(copied);
  const kind = isWhole || (block?.matches('pre') && hasLines(copied)) ? block : undefined;
  let around = common instanceof Element ? common : common.parentElement;
  for (
    ;
    around && (kind?.contains(around) || around.matches(CONTEXT));
    around = around.parentElement
  ) {
    const shell = around.cloneNode() as Element;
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
  if (isCut) edit(editor, () => (isWhole ? removeBlock(block) : editor.execCommand('delete')));
}
