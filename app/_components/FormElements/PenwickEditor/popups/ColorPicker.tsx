import { faDropletSlash } from '@fortawesome/free-solid-svg-icons';
import { styled, useTheme } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { edit } from '../selection';
import { moveFocusByArrows } from '../toolbar/moveFocusByArrows';
import type { PopupProps } from './EditorPopup';
import { getPalette, PALETTE_COLUMNS, REMOVE } from './palette';
import { PopupIconButton } from './popupParts';

function ColorPicker({
  editor,
  customColors,
  onClose,
  property,
}: PopupProps & { property: string }) {
  const palette = getPalette(useTheme(), customColors);
  const pick = (color: string) => {
    edit(editor, () => editor.s.commitStyle({ attributes: { style: { [property]: color } } }));
    onClose();
  };
  return (
    <Grid onKeyDown={(event) => moveFocusByArrows(event, PALETTE_COLUMNS)}>
      {[...palette.entries()].map(([position, color]) => {
        if (!color) return <span key={position} />;
        if (color === REMOVE)
          return (
            <PopupIconButton
              key={position}
              label="editor_remove_color"
              icon={faDropletSlash}
              onClick={() => pick('')}
            />
          );
        return (
          <Swatch
            key={position}
            type="button"
            title={color}
            style={{ backgroundColor: color }}
            onClick={() => pick(color)}
          />
        );
      })}
    </Grid>
  );
}

export const TextColorPicker = (props: PopupProps) => <ColorPicker {...props} property="color" />;
export const BackgroundColorPicker = (props: PopupProps) => (
  <ColorPicker {...props} property="backgroundColor" />
);

const Grid = styled.div`
  display: grid;
  grid-template-columns: repeat(${PALETTE_COLUMNS}, auto);
  gap: 0.25rem;
  padding: 0.25rem;

  && > * {
    width: 1.75rem;
    height: 1.75rem;
  }
`;

const Swatch = styled.button`
  forced-color-adjust: none;
  border: 1px solid ${neutral(400)};
  border-radius: 0.25rem;
  cursor: pointer;

  &:hover {
    outline: 2px solid ${white};
  }
`;
