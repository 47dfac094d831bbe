/*
 * Styles the header's icon buttons from the theme: the icon carries the text colour and the focus
 * outline, while the container around it paints the background.
 */
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { lighten } from 'lib/theme/colors';

const HOVER_SHIFT = 0.1;

/** An icon button on the organisation's primary colour. */
export const StyledIcon = styled(Icon)`
  color: ${({ theme }) => theme.color.primaryText};
  cursor: pointer;

  &:focus-visible {
    border-radius: 0.375rem;
    outline: 2px solid currentColor;
    outline-offset: -2px;
  }
`;

/**
 * Lightens only on devices that can hover, so a tap on a touchscreen does not leave the button
 * lit.
 */
export const StyleIconContainer = styled.div`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.primary};

  @media (hover: hover) {
    &:hover {
      background: ${({ theme }) => lighten(theme.color.primary, HOVER_SHIFT)};
    }
  }
`;
