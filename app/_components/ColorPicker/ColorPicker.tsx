import { useMenuAnchor } from 'app/_components/Buttons/useMenuAnchor';
import { ErrorLine } from 'app/_components/FormElements/ErrorLine';
import { useFieldLabel } from 'app/_components/FormElements/FieldLabelContext';
import { Input } from 'app/_components/FormElements/Input/Input';
import { useInputProblem } from 'app/_components/FormElements/useInputProblem';
import { withWrapper } from 'app/_components/FormElements/withWrapper';
import { Menu } from 'app/_components/MenuDropdowns/Menu';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { type ComponentProps, useId, useLayoutEffect, useRef, useState } from 'react';
import { HexColorPicker } from 'react-colorful';
import { type ColorValue, parseHex, toColorText } from './colorValue';

interface ColorPickerProps {
  value?: ColorValue | string | null;
  /**
   * Also called for invalid text, which holds up the saving of a form. `toColorText` gives the form to
   * store. `isContinued` is true for all but the first colour of a drag.
   */
  onChange: (color: ColorValue, isContinued?: boolean) => void;
  /** Called when the field is emptied. Without it, there must be a colour. */
  onClear?: () => void;
}

interface Typed {
  text: string;
  color: ColorValue;
}

const BLACK = '000000';

/** What a value that is no colour was typed as, so that the field can be closed and opened again. */
function invalidText(value: ColorPickerProps['value'], hex: string): Typed | undefined {
  if (typeof value !== 'object' || value?.text === undefined) return undefined;
  return { text: value.text, color: { ...value, hex } };
}

function ColorControl({ value, onChange, onClear }: ColorPickerProps) {
  const text = toColorText(value ?? '');
  const hex = parseHex(text) ?? '';
  // The typed text stays in the field until the colour changes in some other way.
  const [typed, setTyped] = useState(() => invalidText(value, hex));
  const draft = typed?.color.hex === hex ? typed : undefined;

  const { anchor, open, close } = useMenuAnchor();
  const labelId = useFieldLabel();
  const swatchId = useId();
  const swatchLabel = useTranslate({ id: 'color_picker_open' });
  const fieldLabel = useTranslate({ id: 'color_picker_text' });
  const error = useTranslate({ id: 'color_picker_invalid' });

  /** Typing "#112233" passes through "#112", which is a colour that nobody wants. */
  const hexBefore = useRef(hex);
  const type = (text: string) => {
    if (onClear && !text.trim()) {
      setTyped({ text, color: { hex: '' } });
      return onClear();
    }
    const parsed = parseHex(text);
    const color = parsed ? { hex: parsed } : { hex: hexBefore.current, error, text };
    setTyped({ text, color });
    onChange(color);
  };
  const input = useRef<HTMLInputElement>(null);
  const { leave, isWrong } = useInputProblem(draft?.color.error ?? '', input);
  const isDragged = useRef(false);
  const startDrag = () => {
    isDragged.current = false;
  };
  const pick = (picked: string) => {
    setTyped(undefined);
    onChange({ hex: picked.slice(1) }, isDragged.current);
    isDragged.current = true;
  };

  return (
    <>
      <Row>
        <Swatch
          id={swatchId}
          type="button"
          aria-label={swatchLabel}
          aria-labelledby={labelId && `${swatchId} ${labelId}`}
          aria-haspopup="dialog"
          style={{ backgroundColor: text }}
          onClick={open}
        />
        <Input
          fullWidth
          inputRef={input}
          aria-label={fieldLabel}
          value={draft?.text ?? text}
          onFocus={() => {
            hexBefore.current = hex;
          }}
          onChange={({ target }) => type(target.value)}
          onBlur={leave}
        />
      </Row>
      {isWrong && <Problem>{error}</Problem>}
      {anchor && (
        <Menu open anchorEl={anchor} onClose={close}>
          <ColorBox
            onPointerDownCapture={startDrag}
            onKeyDownCapture={({ repeat }) => !repeat && startDrag()}
          >
            <ColorSliders color={`#${hex || BLACK}`} onChange={pick} />
          </ColorBox>
        </Menu>
      )}
    </>
  );
}

/** The library's sliders. It names them in English only, and again at each change. */
function ColorSliders(props: ComponentProps<typeof HexColorPicker>) {
  const { translate } = useTranslation();
  const box = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const [area, hue] = box.current?.querySelectorAll('[role="slider"]') ?? [];
    const [saturation, brightness] = area?.getAttribute('aria-valuetext')?.match(/\d+/g) ?? [];
    area?.setAttribute('aria-label', translate('color_picker_text'));
    area?.setAttribute(
      'aria-valuetext',
      translate('color_picker_shade', { saturation, brightness }),
    );
    hue?.setAttribute('aria-label', translate('color_picker_hue'));
  });
  return (
    <div ref={box}>
      <HexColorPicker {...props} />
    </div>
  );
}

/** A colour field without alpha: a swatch that opens a colour box, and the colour as text. */
export const ColorPicker = withWrapper<ColorPickerProps>(ColorControl);

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;

const Swatch = styled.button`
  forced-color-adjust: none;
  flex: none;
  width: 3rem;
  height: 3rem;
  border: 2px solid ${neutral(200)};
  border-radius: 0.375rem;
  background: none;
  cursor: pointer;
  &:focus-visible {
    outline: 2px solid var(--accent);
    outline-offset: 2px;
  }
`;

const Problem = styled(ErrorLine)`
  max-width: none;
  margin-top: 0.5rem;
`;

const ColorBox = styled.div`
  padding: 1rem;
`;
