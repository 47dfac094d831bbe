import { closest } from '../blocks';
import { putCaretInto } from '../selection';

const isEmpty = (block: Element) => !block.textContent.trim() && !block.querySelector(':not(br)');

/**
 * Moves a code block that was just inserted out of its paragraph, and puts the caret into it.
 * A `pre` inside a `p` would not survive being stored and parsed again.
 */
export function liftCodeBlock(editingArea: HTMLElement) {
  const code = editingArea.querySelector('p pre.fr-tribute');
  const paragraph = closest(code, 'p');
  if (!code || !paragraph) return;

  const rest = new Range();
  rest.setStartAfter(code);
  rest.setEnd(paragraph, paragraph.childNodes.length);
  const next = document.createElement('p');
  next.append(rest.extractContents());
  paragraph.after(code, next);
  for (const part of [paragraph, next]) if (isEmpty(part)) part.remove();
  putCaretInto(code.firstElementChild ?? code);
}
