/*
 * Renders one square button from a phrase id and an icon. The translated phrase becomes the title,
 * which also names the button for screen readers, since a text icon is hidden from them. Other
 * props are spread last, so a caller's own `onMouseDown` replaces the one that keeps the focus in
 * the text. `aria-disabled` only changes the look: clicks still arrive, and the caller has to
 * ignore them.
 */
import { type PhraseId, useTranslate } from 'app/_translate';
import { Glyph, type IconDefinition } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import type { ComponentProps } from 'react';

interface ToolButtonProps extends ComponentProps<'button'> {
  label: PhraseId;
  /** Text is shown as it is. */
  icon: IconDefinition | string;
}

/** An icon button that leaves the focus and the selection in the text when it is clicked. */
export function ToolButton({ label, icon, ...button }: ToolButtonProps) {
  const name = useTranslate({ id: label });
  return (
    <Square type="button" title={name} onMouseDown={(event) => event.preventDefault()} {...button}>
      {typeof icon === 'string' ? (
        <span aria-hidden className="fr-text-center-template">
          {icon}
        </span>
      ) : (
        <Glyph icon={icon} />
      )}
    </Square>
  );
}

/**
 * The disabled rule has the same specificity as the hover and pressed rules, so it must stay last
 * for its `background: none` to win over theirs.
 */
const Square = styled.button`
  display: flex;
  flex: none;
  align-items: center;
  justify-content: center;
  width: 2.125rem;
  height: 2.125rem;
  padding: 0;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: ${neutral(600)};
  font: 800 0.9375rem / 1 ${({ theme }) => theme.font.family};
  cursor: pointer;

  @media (hover: hover) {
    &:hover {
      background: ${neutral(100)};
    }
  }
  &[aria-pressed='true'],
  &[aria-expanded='true'] {
    background: ${neutral(100)};
    color: ${brandTextColor('primary')};
  }
  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -2px;
  }
  &[aria-disabled='true'] {
    background: none;
    opacity: 0.35;
    cursor: default;
  }
`;
