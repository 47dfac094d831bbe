import type { HLJSApi } from 'highlight.js';
import type { Editor } from '../createEditor';
import { closestToCaret, edit } from '../selection';
import { stopEvent, useEditorEvent } from '../useEditorEvent';

let highlighter: HLJSApi | undefined;

async function loadHighlighter() {
  highlighter ??= (await import('highlight.js/lib/common').catch(() => undefined))?.default;
  return highlighter;
}

/** Highlights text that is pasted into a code block. Without the highlighter it stays plain. */
export function CodePasteFormatter({ editor }: { editor: Editor }) {
  const isInCode = () => Boolean(closestToCaret(editor, 'pre'));
  const preload = () => {
    if (isInCode()) void loadHighlighter();
  };
  useEditorEvent(editor, 'keydown', preload);
  useEditorEvent(editor, 'click', preload);

  useEditorEvent(editor, 'paste', async (event) => {
    const code = event.clipboardData?.getData('text/plain').replaceAll('\t', '  ');
    if (!code || !isInCode()) return;
    stopEvent(event);
    const insert = (place: () => void) =>
      edit(editor, () => {
        editor.execCommand('delete');
        place();
      });
    if (highlighter) {
      const { value } = highlighter.highlightAuto(code);
      return insert(() => editor.s.insertHTML(value));
    }
    const text = document.createTextNode(code);
    insert(() => editor.s.insertNode(text));
    const loaded = await loadHighlighter();
    // What was typed in the meantime stands behind the code, and keeps the caret.
    if (!loaded || !text.isConnected || !text.data.startsWith(code)) return;
    const { value } = loaded.highlightAuto(code);
    text.before(document.createRange().createContextualFragment(value));
    text.deleteData(0, code.length);
  });
  return null;
}
