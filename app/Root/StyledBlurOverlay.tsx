import { styled } from 'lib/styling';

interface BlurOverlayProps {
  /** Leaves the dialogs above in sight. */
  isBelowDialogs?: boolean;
}

/** Hides the app from anybody who has not shown yet that they are its member. */
export const StyledBlurOverlay = styled('div', {
  shouldForwardProp: (name) => name !== 'isBelowDialogs',
})<BlurOverlayProps>`
  position: fixed;
  inset: 0;
  z-index: ${({ isBelowDialogs }) => (isBelowDialogs ? 1299 : 20000)};
  backdrop-filter: blur(0.5rem);
`;
