/*
 * Draws one square of the admin button row and leaves all behaviour to its caller. State reaches
 * the styles through ARIA attributes, so what is announced and what is seen can't drift apart.
 */
import type { IconDefinition } from 'lib/components/Glyph';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { darken, lighten } from 'lib/theme/colors';
import type { ReactNode } from 'react';

interface AdminButtonProps {
  title: string;
  icon?: IconDefinition;
  /** Rendered instead of the icon. */
  iconComponent?: ReactNode;
  /** For toggle buttons. */
  isOn?: boolean;
  /**
   * Only announced, as aria-busy. The button stays clickable, so the caller has to ignore clicks
   * that come too early.
   */
  isBusy?: boolean;
  onClick: () => void;
}

export const AdminButton = ({
  title,
  icon,
  iconComponent,
  isOn,
  isBusy,
  onClick,
}: AdminButtonProps) => (
  <StyledButton
    type="button"
    title={title}
    aria-pressed={isOn}
    aria-busy={isBusy}
    onClick={onClick}
  >
    <Icon icon={icon} iconComponent={iconComponent} />
  </StyledButton>
);

const SHADE = 0.15;
const GLOW = 0.1;

/**
 * The pressed rule has to follow the hover rule: both are equally specific, so the later one keeps
 * a pressed button dark under the pointer.
 */
const StyledButton = styled.button`
  padding: 0;
  border: 0;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  cursor: pointer;
  &:hover {
    background: ${({ theme }) => lighten(theme.color.primary, GLOW)};
  }
  &[aria-pressed='true'] {
    background: ${({ theme }) => darken(theme.color.primary, SHADE)};
    box-shadow: ${({ theme }) => theme.shadow.inner};
  }
  &:focus-visible {
    outline: 2px solid currentColor;
    outline-offset: -4px;
  }
`;
