import {
  faAlignCenter,
  faAlignLeft,
  faAlignRight,
  faArrowsUpDown,
  faCircleInfo,
  faTrashCan,
} from '@fortawesome/free-solid-svg-icons';
import { useState } from 'react';
import type { Editor } from '../createEditor';
import { edit, selectNode } from '../selection';
import { PopupField, PopupForm, PopupIconButton, PopupRow, SubmitButton } from './popupParts';

interface ImageOptionsProps {
  editor: Editor;
  image: HTMLImageElement;
  onClose: () => void;
}

/** The classes that `ContentBox` places images by. */
const [INLINE, BLOCK, LEFT, RIGHT] = ['fr-dii', 'fr-dib', 'fr-fil', 'fr-fir'];

/** Placement, alternative text, width and removal of an image. */
export function ImageOptions({ editor, image, onClose }: ImageOptionsProps) {
  const [showsInfo, setShowsInfo] = useState(false);
  const [alt, setAlt] = useState(image.alt);
  const initialWidth = String(image.width || '');
  const [width, setWidth] = useState(initialWidth);
  const has = (name: string) => image.classList.contains(name);

  const apply = (change: () => void) => {
    edit(editor, change);
    onClose();
  };
  const place = (removed: string[], added: string[]) =>
    apply(() => {
      image.classList.remove(...removed);
      image.classList.add(...added);
    });
  const saveInfo = () =>
    apply(() => {
      image.alt = alt;
      if (width === initialWidth) return;
      image.style.width = width && `${width}px`;
      image.style.height = '';
      image.removeAttribute('height');
    });
  const remove = () =>
    apply(() => {
      selectNode(image);
      editor.execCommand('delete');
    });

  if (showsInfo)
    return (
      <PopupForm onSubmit={saveInfo}>
        <PopupField label="editor_image_alt" autoFocus value={alt} onChange={setAlt} />
        <PopupField
          label="editor_image_width"
          type="number"
          min={1}
          value={width}
          onChange={setWidth}
        />
        <SubmitButton label="editor_update" />
      </PopupForm>
    );
  const isCentered = has(BLOCK) && !has(LEFT) && !has(RIGHT);
  return (
    <PopupRow>
      <PopupIconButton
        label="editor_image_own_line"
        icon={faArrowsUpDown}
        aria-pressed={has(BLOCK)}
        onClick={() => place([INLINE, BLOCK], [has(BLOCK) ? INLINE : BLOCK])}
      />
      <PopupIconButton
        label="editor_align_left"
        icon={faAlignLeft}
        aria-pressed={has(LEFT)}
        onClick={() => place([LEFT, RIGHT], has(LEFT) ? [] : [LEFT])}
      />
      <PopupIconButton
        label="editor_align_center"
        icon={faAlignCenter}
        aria-pressed={isCentered}
        onClick={() => place([INLINE, LEFT, RIGHT], [BLOCK])}
      />
      <PopupIconButton
        label="editor_align_right"
        icon={faAlignRight}
        aria-pressed={has(RIGHT)}
        onClick={() => place([LEFT, RIGHT], has(RIGHT) ? [] : [RIGHT])}
      />
      <PopupIconButton
        label="editor_image_info"
        icon={faCircleInfo}
        onClick={() => setShowsInfo(true)}
      />
      <PopupIconButton label="remove" icon={faTrashCan} onClick={remove} />
    </PopupRow>
  );
}
