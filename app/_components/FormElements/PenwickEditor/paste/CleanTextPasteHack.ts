import type { Editor } from '../createEditor';
import { WRAPPER_CLASS } from '../useEditorEvent';

/** Brings the editor back into view if a paste has shifted the page. */
class CleanTextPasteHack {
  originalPosition: number | null = null;

  getScrollParent(node: Element | null): Element | null {
    if (!node) return null;
    const scrolls = node.scrollHeight > node.clientHeight + 2;
    return scrolls && !node.classList.contains(WRAPPER_CLASS)
      ? node
      : this.getScrollParent(node.parentElement);
  }

  beforePaste(editor: Editor) {
    this.originalPosition = this.positionOf(editor);
  }

  afterPaste(editor: Editor) {
    if (this.positionOf(editor) !== this.originalPosition)
      editor.editor.scrollIntoView({ block: 'nearest' });
  }

  private positionOf(editor: Editor) {
    return this.getScrollParent(editor.editor)?.getBoundingClientRect().top ?? null;
  }
}

export const cleanTextPasteHack = new CleanTextPasteHack();
