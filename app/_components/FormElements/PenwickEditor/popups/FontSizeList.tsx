import { Translate } from 'app/_translate';
import { closestToCaret, edit } from '../selection';
import type { PopupProps } from './EditorPopup';
import { PopupButton, PopupList } from './popupParts';

const FONT_SIZES = ['14', '18', '24'];

export function FontSizeList({ editor, onClose }: PopupProps) {
  const current = closestToCaret(editor, '[style*="font-size"]')?.style.fontSize;
  const pick = (fontSize: string) => {
    edit(editor, () => editor.s.commitStyle({ attributes: { style: { fontSize } } }));
    onClose();
  };
  return (
    <PopupList>
      <PopupButton aria-pressed={!current} onClick={() => pick('')}>
        <Translate id="editor_default_size" />
      </PopupButton>
      {FONT_SIZES.map((size) => (
        <PopupButton
          key={size}
          aria-pressed={current === `${size}px`}
          onClick={() => pick(`${size}px`)}
        >
          {size}
        </PopupButton>
      ))}
    </PopupList>
  );
}
