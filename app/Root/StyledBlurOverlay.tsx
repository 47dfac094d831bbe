import { stackingLevels, styled } from 'lib/styling';

interface BlurOverlayProps {
  /** Keeps dialogs visible above the blur. */
  isBelowDialogs?: boolean;
}

/** Blurs the app until the biometric check has passed. */
export const StyledBlurOverlay = styled('div', {
  shouldForwardProp: (name) => name !== 'isBelowDialogs',
})<BlurOverlayProps>`
  position: fixed;
  inset: 0;
  z-index: ${({ isBelowDialogs }) =>
    isBelowDialogs ? stackingLevels.blurBelowDialogs : stackingLevels.blurAboveAll};
  backdrop-filter: blur(0.5rem);
`;
