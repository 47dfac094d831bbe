import { useState } from 'react';
import type { Editor } from '../createEditor';
import { selectNode } from '../selection';
import { useEditorEvent } from '../useEditorEvent';
import { EditorPopup } from './EditorPopup';
import { ImageOptions } from './ImageOptions';

/** Selects an image that is clicked, and shows its options next to it. */
export function ImageClickPopup({ editor }: { editor: Editor }) {
  const [image, setImage] = useState<HTMLImageElement>();
  const close = () => setImage(undefined);
  useEditorEvent(editor, 'keydown', close);
  useEditorEvent(editor, 'click', ({ target }) => {
    if (!(target instanceof HTMLImageElement)) return;
    selectNode(target);
    setImage(target);
  });
  if (!image?.isConnected) return null;
  return (
    <EditorPopup
      editor={editor}
      anchor={image}
      label="editor_image"
      placement="top"
      isPassive
      onClose={close}
    >
      <ImageOptions editor={editor} image={image} onClose={close} />
    </EditorPopup>
  );
}
