import { escapeHTML } from 'app/_helpers/escapeHTML';
import type { HLJSApi } from 'highlight.js';
import type { Editor } from '../createEditor';
import { closestToCaret, edit } from '../selection';
import { stopEvent, useEditorEvent } from '../useEditorEvent';

let highlighter: HLJSApi | undefined;

async function loadHighlighter() {
  highlighter ??= (await import('highlight.js/lib/common').catch(() => undefined))?.default;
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
    if (!highlighter) await loadHighlighter();
    if (editor.isInDestruct) return;
    edit(editor, () =>
      editor.s.insertHTML(highlighter?.highlightAuto(code).value ?? escapeHTML(code)),
    );
  });
  return null;
}
