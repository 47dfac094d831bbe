import { styled } from 'lib/styling';
import type { MouseEvent, ReactNode } from 'react';
import { useBlurContext } from './contexts/BlurContext';
import { useDrawerContext } from './DrawerContext/DrawerContext';

const isInRightDrawer = ({ target }: MouseEvent) =>
  target instanceof Element && target.closest('#right-drawer') !== null;

/** The block around each screen; the right drawer is dimmed while the pointer is over it. */
export function MainViewPaneWrapper({ children }: { children: ReactNode }) {
  const blur = useBlurContext();
  const drawers = useDrawerContext();
  return (
    <Pane
      // On a phone the right drawer covers the whole screen.
      inert={drawers?.isMobile && drawers.isRightDrawerOpen}
      onMouseEnter={(event) => {
        if (!isInRightDrawer(event)) blur?.setIsRightDrawerBlurred(true);
      }}
      onMouseLeave={() => blur?.setIsRightDrawerBlurred(false)}
    >
      {children}
    </Pane>
  );
}

const Pane = styled.div`
  width: 100%;
  height: 100%;
`;
