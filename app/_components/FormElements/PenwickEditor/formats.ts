import { rename, showsNothing } from './blocks';
import type { Editor } from './createEditor';
import { closestIn, rangeOf } from './selection';

/** What Jodit writes at a command, and what older texts have instead. */
const FORMATS: Record<string, [name: string, old?: string]> = {
  bold: ['strong', 'b'],
  italic: ['em', 'i'],
  strikethrough: ['s', 'strike'],
  underline: ['u'],
  subscript: ['sub'],
  superscript: ['sup'],
};

function selectedTexts({ editor: area }: Editor, range: Range) {
  const walker = document.createTreeWalker(area, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) {
    const text = walker.currentNode as Text;
    const start = text === range.startContainer ? range.startOffset : 0;
    const end = text === range.endContainer ? range.endOffset : text.length;
    if (start < end && range.intersectsNode(text)) texts.push(text);
  }
  return texts;
}

/** Ends a format where the selection does. */
function splitAtEnd({ editor: area }: Editor, selector: string) {
  const end = area.querySelector('[data-jodit-selection_marker="end"]');
  const element = end?.closest(selector);
  if (!end || !element) return;
  const rest = document.createRange();
  rest.setStartAfter(end);
  rest.setEndAfter(element);
  if (!showsNothing(rest)) element.after(rest.extractContents());
}

/**
 * Jodit would turn the format of each selected part round, and not know what older texts have. So the
 * format is taken off all parts if the first doesn't have it, and Jodit gives it to the whole selection.
 */
function unifyFormat(editor: Editor, command: string) {
  const [name, old = name] = FORMATS[command] ?? [];
  const range = rangeOf(editor);
  if (!name || !range) return;
  const selector = `${name}, ${old}`;
  const nodes = range.collapsed ? [range.startContainer] : selectedTexts(editor, range);
  const formats = nodes.map((node) => closestIn(editor, node, selector));
  const found = new Set(formats.filter((element) => element !== undefined));
  if (!found.size) return;
  editor.s.save();
  if (!formats[0]) splitAtEnd(editor, selector);
  for (const element of found) {
    if (!formats[0]) element.replaceWith(...element.childNodes);
    else if (element.localName !== name) rename(element, name);
  }
  editor.s.restore();
}

/** Lets the format commands do what one expects of a selection with several formats. */
export function correctFormats(editor: Editor) {
  editor.e.on('beforeCommand', (command: string) => unifyFormat(editor, command));
}
