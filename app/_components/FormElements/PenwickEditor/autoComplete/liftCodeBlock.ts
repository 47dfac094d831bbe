const isEmpty = (block: Element) => !block.textContent.trim() && !block.querySelector(':not(br)');

/**
 * Moves a code block that was just inserted out of its paragraph, and puts the caret into it.
 * A `pre` inside a `p` would not survive being stored and parsed again.
 */
export function liftCodeBlock(editingArea: HTMLElement) {
  const code = editingArea.querySelector('p pre.fr-tribute');
  const paragraph = code?.closest('p');
  if (!code || !paragraph) return;

  const rest = new Range();
  rest.setStartAfter(code);
  rest.setEnd(paragraph, paragraph.childNodes.length);
  // Kept even if empty, so that the user can write on below the block.
  const next = document.createElement('p');
  next.append(rest.extractContents());
  if (isEmpty(next)) next.replaceChildren(document.createElement('br'));
  paragraph.after(code, next);
  if (isEmpty(paragraph)) paragraph.remove();

  getSelection()?.selectAllChildren(code.firstElementChild ?? code);
  getSelection()?.collapseToEnd();
}
