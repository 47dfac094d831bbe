import { isComposing } from 'app/_helpers/isComposing';
import { isMobileDevice } from 'lib/device';
import type { RefObject } from 'react';
import type { EditorContent } from './EditorContent';
import type { PenwickEditorProps } from './PenwickEditorProps';
import { stopEvent, useEditorEvent } from './useEditorEvent';

/** With `disableEnter`, Enter submits. While the autocomplete `menu` is open, Enter belongs to it. */
export function useEnterKey(
  content: EditorContent | undefined,
  { disableEnter, resetModel, onKeyPress, onEnterPress }: PenwickEditorProps,
  menu: RefObject<{ isActive: boolean } | null | undefined>,
) {
  useEditorEvent(content?.editor, 'keydown', (event) => {
    const confirmsWord = event.key === 'Enter' && isComposing(event);
    // Jodit would break the line.
    if (confirmsWord) event.stopPropagation();
    if (!content || !disableEnter) return;
    // This Escape only closes the menu; the caller would cancel its edit.
    if (event.key === 'Escape' && menu.current?.isActive) return;
    onKeyPress?.(event);
    const isPlainEnter = event.key === 'Enter' && !event.shiftKey && !confirmsWord;
    if (!isPlainEnter || isMobileDevice() || menu.current?.isActive) return;
    stopEvent(event);
    onEnterPress?.(event, content.getHTML());
    // The flag is still on from the previous submit, so it will not turn on again for this one.
    if (resetModel) content.reset('');
  });
}
