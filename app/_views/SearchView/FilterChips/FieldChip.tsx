import { faXmark } from '@fortawesome/free-solid-svg-icons';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { pickContrasting, TEXT_CONTRAST } from 'lib/theme/contrast';
import { readableOn } from 'lib/theme/readableOn';
import { chipShape } from './chipStyles';

export interface FieldChipProps {
  name: string;
  label: string;
  value: unknown;
  /** Called with `name` by the remove button. */
  onClick?: (name: string) => void;
  secondary?: boolean;
  hideRemove?: boolean;
}

/** A filter and its value, with a button that removes it. */
export function FieldChip({ name, label, value, onClick, secondary, hideRemove }: FieldChipProps) {
  const or = useTranslate({ id: 'search_chip_or' });
  const removeLabel = useTranslate({ id: 'search_remove_filter', extraProps: { name: label } });
  return (
    <Chip secondary={secondary}>
      <span>
        {label}: {String(value).replace(/\|+/g, ` ${or} `)}
      </span>
      {!hideRemove && (
        <Remove type="button" aria-label={removeLabel} onClick={() => onClick?.(name)}>
          <Glyph icon={faXmark} />
        </Remove>
      )}
    </Chip>
  );
}

const Chip = styled('span', { shouldForwardProp: (name) => name !== 'secondary' })<{
  secondary?: boolean;
}>(chipShape, ({ theme: { color }, secondary }) => {
  const background = color.neutral[secondary ? 300 : 200];
  // The dark theme's 300 is a mid-tone, on which only near-black text is readable.
  const texts = [color.neutral[600], readableOn(background, color.white)] as const;
  return { background, color: pickContrasting(texts, background, TEXT_CONTRAST) };
});

const Remove = styled.button`
  flex: none;
  width: 1.5rem;
  height: 1.5rem;
  margin: -0.25rem -0.5rem -0.25rem -0.125rem;
  padding: 0;
  border: 0;
  border-radius: 50%;
  background: none;
  color: inherit;
  cursor: pointer;
  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;
