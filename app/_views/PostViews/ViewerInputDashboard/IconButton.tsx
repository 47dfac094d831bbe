/*
 * Draws a square button that shows nothing but an icon, so the label goes into `title`, which
 * serves as both tooltip and accessible name. Its explicit type keeps it from submitting a form
 * around it.
 */
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import type { ComponentProps } from 'react';

interface IconButtonProps extends Pick<ComponentProps<typeof Glyph>, 'icon'> {
  label: string;
  onClick: () => void;
}

/** An action in the header of the panel. */
export const IconButton = ({ icon, label, onClick }: IconButtonProps) => (
  <Square type="button" title={label} onClick={onClick}>
    <Glyph icon={icon} />
  </Square>
);

const Square = styled.button`
  flex: none;
  width: 2.5rem;
  height: 2.5rem;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  font-size: 1rem;
  cursor: pointer;

  &:hover {
    background: color-mix(in srgb, currentColor 12%, transparent);
  }
`;
