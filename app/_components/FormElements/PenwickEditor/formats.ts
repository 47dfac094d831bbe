import { closest, copyOf, rename, showsNothing, textsIn } from './blocks';
import type { Editor } from './createEditor';
import { isSelected, rangeOf, select } from './selection';

/** What Jodit writes at a command, and what older texts have instead. */
const FORMATS: Record<string, [name: string, old?: string]> = {
  bold: ['strong', 'b'],
  italic: ['em', 'i'],
  strikethrough: ['s', 'strike'],
  underline: ['u'],
  subscript: ['sub'],
  superscript: ['sup'],
};

const INLINE = `strong, b, em, i, u, s, strike, sub, sup, span:not(.fr-deletable, [data-jodit-selection_marker])`;

function selectedTexts({ editor: area }: Editor, range: Range) {
  return textsIn(area).filter((text) => {
    const start = text === range.startContainer ? range.startOffset : 0;
    const end = text === range.endContainer ? range.endOffset : text.length;
    return start < end && isSelected(text, range);
  });
}

const markerAt = ({ editor: area }: Editor, side: 'start' | 'end') =>
  area.querySelector(`[data-jodit-selection_marker="${side}"]`);

/** Splits the elements of a format where a saved selection starts or ends. */
function splitAt(editor: Editor, side: 'start' | 'end', selector: string) {
  const marker = markerAt(editor, side);
  let outer: Element | undefined;
  let around = closest(marker, selector);
  for (; around; around = closest(around.parentElement, selector)) outer = around;
  if (!marker || !outer) return;
  const rest = document.createRange();
  rest.selectNode(outer);
  if (side === 'end') rest.setStartAfter(marker);
  else rest.setEndBefore(marker);
  if (showsNothing(rest)) return;
  const content = rest.extractContents();
  if (side === 'end') outer.after(content);
  else outer.before(content);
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
  const formats = nodes.map((node) => closest(node, selector));
  const found = new Set(formats.filter((element) => element !== undefined));
  if (!found.size) return;
  editor.s.save();
  if (!formats[0]) splitAt(editor, 'end', selector);
  for (const element of found) {
    if (!formats[0]) element.replaceWith(...element.childNodes);
    else if (element.localName !== name) rename(element, name);
  }
  editor.s.restore();
}

/** Takes all formats off the selection. Jodit would also dissolve mentions, and drop a single space. */
function clearFormats(editor: Editor) {
  const range = rangeOf(editor);
  if (!range || range.collapsed) return;
  editor.s.save();
  const [start, end] = [markerAt(editor, 'start'), markerAt(editor, 'end')];
  if (start && end) {
    splitAt(editor, 'start', INLINE);
    splitAt(editor, 'end', INLINE);
    const selected = document.createRange();
    selected.setStartAfter(start);
    selected.setEndBefore(end);
    const isSelected = (element: Element) => {
      const content = document.createRange();
      content.selectNodeContents(element);
      const [before, after] = [copyOf(content), copyOf(content)];
      if (element.contains(start)) before.setEndBefore(start);
      else before.collapse(true);
      if (element.contains(end)) after.setStartAfter(end);
      else after.collapse();
      return selected.intersectsNode(element) && showsNothing(before) && showsNothing(after);
    };
    const elements = [...editor.editor.querySelectorAll(`${INLINE}, [style]:not(img)`)];
    for (const element of elements.filter(isSelected)) {
      if (element.matches(INLINE)) element.replaceWith(...element.childNodes);
      else element.removeAttribute('style');
    }
  }
  editor.s.restore();
  return false;
}

/** Lets the format commands do what one expects of a selection with several formats. */
export function correctFormats(editor: Editor) {
  editor.e.on('beforeCommandRemoveformat', () => clearFormats(editor));
  editor.e.on('beforeCommand', (command: string) => unifyFormat(editor, command));
  // Jodit joins texts at the caret, and Safari would then write at the end of the paragraph.
  editor.e.on('afterCommand', (command: string) => {
    const isJoined = FORMATS[command] || command.endsWith('orderedlist');
    const range = isJoined ? copyOf(rangeOf(editor)) : undefined;
    if (range?.collapsed) select(range);
  });
}
