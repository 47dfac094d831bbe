import { styled } from 'lib/styling';
import type { ReactNode, SyntheticEvent } from 'react';
import { useBlurContext } from './contexts/BlurContext';
import { useDrawerContext } from './DrawerContext/DrawerContext';

const isInRightDrawer = ({ target }: SyntheticEvent) =>
  target instanceof Element && target.closest('#right-drawer') !== null;

/** The element that the link to the content leads to. */
export const SCREEN_ID = 'screen';

/** The block around each screen; the right drawer is dimmed while the pointer or the focus is in it. */
export function MainViewPaneWrapper({ children }: { children: ReactNode }) {
  const blur = useBlurContext();
  const drawers = useDrawerContext();
  const dimDrawer = (event: SyntheticEvent) =>
    blur?.setIsRightDrawerBlurred(!isInRightDrawer(event));
  return (
    <Pane
      // On a phone the right drawer covers the whole screen.
      inert={drawers?.isMobile && drawers.isRightDrawerOpen}
      id={SCREEN_ID}
      tabIndex={-1}
      onMouseEnter={dimDrawer}
      onMouseLeave={() => blur?.setIsRightDrawerBlurred(false)}
      onFocus={dimDrawer}
    >
      {children}
    </Pane>
  );
}

const Pane = styled.main`
  width: 100%;
  height: 100%;
  outline: none;
`;
