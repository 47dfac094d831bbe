import type { Editor } from './createEditor';
import { closestIn } from './selection';

/** Whether the edit replaces or erases the end of a link, but not all of it. */
function changesEnd(link: Element, range: StaticRange, isTyped: boolean) {
  const [erased, rest] = [document.createRange(), document.createRange()];
  erased.setStart(range.startContainer, range.startOffset);
  erased.setEnd(range.endContainer, range.endOffset);
  rest.selectNodeContents(link);
  rest.setStart(range.endContainer, range.endOffset);
  return !String(rest) && (isTyped || String(erased) !== link.textContent);
}

/**
 * Browsers write behind a link if the caret is at its end, even if a word in it is being replaced.
 * An invisible character behind the caret keeps that in the link, until the caret is moved.
 */
export function writeInLinks(editor: Editor) {
  const area: HTMLElement = editor.editor;
  let erasedIn: Element | undefined;
  let holder: Text | undefined;
  const holdOpen = (link: Element) => {
    holder = document.createTextNode('\uFEFF');
    link.append(holder);
  };
  const beforeInput = (event: InputEvent) => {
    erasedIn = undefined;
    const [range] = event.getTargetRanges();
    const link = closestIn(editor, range?.endContainer, 'a');
    if (!range || range.collapsed || !link?.contains(range.startContainer)) return;
    const isTyped = event.inputType.startsWith('insert');
    if (!changesEnd(link, range, isTyped)) return;
    if (isTyped) holdOpen(link);
    // It would count as a part of the word that is erased.
    else erasedIn = link;
  };
  area.addEventListener('beforeinput', beforeInput, true);
  // A double click would select it with the last word.
  area.addEventListener('mousedown', () => holder?.data === '\uFEFF' && holder.remove());
  area.addEventListener('input', () => {
    if (erasedIn?.contains(document.getSelection()?.anchorNode ?? null)) holdOpen(erasedIn);
    erasedIn = undefined;
  });
}
