import { GlyphsetPicker } from 'app/_components/IconPicker/GlyphsetPicker';
import { Glyph } from 'lib/components/Glyph';
import { useStoredIcon } from 'lib/icons/useStoredIcon';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';

interface SimpleIconPickerProps {
  selectedIcon: string;
  onSelect: (key: string) => void;
}

/** The icon search, under a preview of the chosen icon. */
export function SimpleIconPicker({ selectedIcon, onSelect }: SimpleIconPickerProps) {
  const icon = useStoredIcon(selectedIcon);
  return (
    <>
      <Preview role="img" aria-label={icon?.iconName ?? selectedIcon}>
        {icon && <Glyph icon={icon} />}
      </Preview>
      <GlyphsetPicker onSelect={onSelect} />
    </>
  );
}

const Preview = styled.div`
  display: grid;
  place-items: center;
  box-sizing: border-box;
  width: 8rem;
  height: 8rem;
  margin: 0 auto;
  border: 2px solid ${neutral(200)};
  border-radius: 0.375rem;
  color: ${neutral(600)};
  font-size: 4rem;
`;
