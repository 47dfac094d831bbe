/**
 * Renders a change that may mount the control in use anew. The one that then stands in its place gets the
 * focus, with the caret.
 */
export function keepControl(render: () => void) {
  const control = document.activeElement;
  const { value, selectionEnd } = control instanceof HTMLInputElement ? control : {};
  /** From the page down to the control. */
  const way: { parent: Element; index: number }[] = [];
  for (let at = control; at?.parentElement; at = at.parentElement) {
    way.unshift({ parent: at.parentElement, index: [...at.parentElement.children].indexOf(at) });
  }
  render();
  if (!control || control.isConnected) return;
  const left = way.findLastIndex(({ parent }) => parent.isConnected);
  const successor = way
    .slice(left)
    .reduce<Element | undefined>((parent, { index }) => parent?.children[index], way[left]?.parent);
  if (successor instanceof HTMLElement) successor.focus({ preventScroll: true });
  if (!(successor instanceof HTMLInputElement) || typeof selectionEnd !== 'number') return;
  const caret = selectionEnd === value?.length ? successor.value.length : selectionEnd;
  successor.setSelectionRange(caret, caret);
}
