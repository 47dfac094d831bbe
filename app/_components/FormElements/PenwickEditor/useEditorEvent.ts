import { useEffect, useEffectEvent } from 'react';
import type { Editor } from './createEditor';

export const WRAPPER_CLASS = 'penwick-editor-wrapper';

/** Listens to an event of the editing area in the capture phase, before the editor sees it. */
export function useEditorEvent<Type extends keyof HTMLElementEventMap>(
  editor: Editor | undefined,
  type: Type,
  listener: (event: HTMLElementEventMap[Type]) => void,
) {
  const onEvent = useEffectEvent(listener);
  useEffect(() => {
    const area = editor?.editor;
    if (!area) return;
    // biome-ignore lint/plugin: the toolbar is in the frame around the text
    const frame = area.closest<HTMLElement>(`.${WRAPPER_CLASS}`);
    const handle = (event: HTMLElementEventMap[Type]) => {
      if (event.composedPath().includes(area)) onEvent(event);
    };
    frame?.addEventListener(type, handle, true);
    return () => frame?.removeEventListener(type, handle, true);
  }, [editor, type]);
}

/** Keeps an event from the editor and from the browser. */
export function stopEvent(event: Event) {
  event.preventDefault();
  event.stopImmediatePropagation();
}
