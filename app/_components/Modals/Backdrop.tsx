import { keyframes } from '@emotion/react';
import { styled } from 'lib/styling';

const appear = keyframes`from { opacity: 0; }`;

/** Dims the page behind a dialog. */
export const Backdrop = styled('div', {
  shouldForwardProp: (name) => name !== 'blur' && name !== 'leaving',
})<{ blur?: boolean; leaving?: boolean }>`
  position: fixed;
  inset: 0;
  background: rgba(0, 0, 0, 0.5);
  backdrop-filter: ${({ blur }) => (blur ? 'blur(0.5rem)' : 'none')};
  opacity: ${({ leaving }) => (leaving ? 0 : 1)};
  transition: opacity 150ms;
  animation: ${appear} 150ms;
`;
