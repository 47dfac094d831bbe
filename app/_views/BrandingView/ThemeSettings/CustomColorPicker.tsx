import { ColorPicker } from 'app/_components/ColorPicker/ColorPicker';
import type { ColorValue } from 'app/_components/ColorPicker/colorValue';
import type { ReactNode } from 'react';

interface CustomColorPickerProps {
  label: ReactNode;
  value: ColorValue | string;
  onChange: (color: ColorValue, isContinued?: boolean) => void;
}

/** A colour field whose digits are upper-case, as in saved themes. */
export const CustomColorPicker = ({ onChange, ...rest }: CustomColorPickerProps) => (
  <ColorPicker
    {...rest}
    onChange={(color, isContinued) =>
      onChange({ ...color, hex: color.hex.toUpperCase() }, isContinued)
    }
  />
);

/** A palette stores text, except for a value that is no colour. */
export const paletteEntry = (color: ColorValue) => (color.error ? color : `#${color.hex}`);
