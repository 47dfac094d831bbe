import type { Editor } from './createEditor';
import { closestIn } from './selection';

/**
 * Browsers write behind a link if the caret is at its end, even if a word in it is being replaced.
 * An invisible character behind the caret keeps that in the link, until the caret is moved.
 */
export function writeInLinks(editor: Editor) {
  const area: HTMLElement = editor.editor;
  area.addEventListener(
    'beforeinput',
    (event) => {
      const [range] = event.getTargetRanges();
      const link = closestIn(editor, range?.endContainer, 'a');
      if (!range || range.collapsed || !link?.contains(range.startContainer)) return;
      const [rest, erased] = [document.createRange(), document.createRange()];
      rest.selectNodeContents(link);
      rest.setStart(range.endContainer, range.endOffset);
      erased.setStart(range.startContainer, range.startOffset);
      erased.setEnd(range.endContainer, range.endOffset);
      const isAll = String(erased) === link.textContent;
      if (String(rest) || (isAll && event.inputType !== 'insertText')) return;
      link.append('\uFEFF');
    },
    true,
  );
}
