import { useVisibilityContext } from 'app/_components/ScrollAdjustableTabHeader/VisibilityContext';
import { KEEP_CLEAR } from 'app/_components/ToastNotifications/keepClear';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

/** Floats copies of a list header's buttons while the header's own are out of view. */
export function MakeFloatingActionWrapper({ children }: { children: ReactNode }) {
  const isNeeded = !useVisibilityContext()?.visible;
  return (
    <Corner isShown={isNeeded} {...KEEP_CLEAR}>
      {isNeeded && children}
    </Corner>
  );
}

const Corner = styled('div', {
  shouldForwardProp: (name) => name !== 'isShown',
})<{ isShown: boolean }>`
  position: absolute;
  right: 1rem;
  bottom: 0.5rem;
  z-index: 1;
  display: flex;
  opacity: ${({ isShown }) => (isShown ? 1 : 0)};
  transition: opacity 0.3s ease;
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    display: none;
  }
`;
