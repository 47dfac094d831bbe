import SwipeableDrawer from '@mui/material/SwipeableDrawer';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { sidebarColor, sidebarColors } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { type FocusEvent, useLayoutEffect, useRef } from 'react';
import { SearchInput } from './SearchInput';
import type { SidebarFormProps } from './SidebarFormProps';
import { TopRow } from './TopRow';

const SCROLL_PERIOD = 500;

/** A strip at the screen's edge waits for swipes; where nobody can swipe it would only be in the way. */
const isWithoutTouch = navigator.maxTouchPoints === 0;

/**
 * Browsers take a swipe from the edge for the way back to the last page. The kit notices too late to stop
 * them, and would only complain about it.
 */
function keepSwipe(event: TouchEvent) {
  event.preventDefault();
  Object.defineProperty(event, 'cancelable', { value: false });
}
const keepSwipes = (strip: HTMLElement | null) =>
  strip?.addEventListener('touchmove', keepSwipe, { passive: false });

/** The sidebar of phones and tablets slides in over the screen, below the header. */
export function MobileSidebar({ drawers, children }: SidebarFormProps) {
  const { isSidebarOpen, toggleSidebar } = drawers;
  const { shouldScrollIntoViewRef } = useMenuContext();
  const label = useTranslate({ id: 'menu' });
  const place = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    if (!isSidebarOpen) return;
    shouldScrollIntoViewRef.current = true;
    const timer = setTimeout(() => {
      shouldScrollIntoViewRef.current = false;
    }, SCROLL_PERIOD);
    return () => clearTimeout(timer);
  }, [isSidebarOpen, shouldScrollIntoViewRef]);

  /** The header stays in use, so the focus may go there; behind the drawer it would be out of sight. */
  const closeBehind = ({ currentTarget, relatedTarget }: FocusEvent) => {
    const screen = place.current?.parentElement;
    if (!currentTarget.contains(relatedTarget) && screen?.contains(relatedTarget)) {
      toggleSidebar(false)();
    }
  };
  return (
    <>
      <div ref={place} hidden />
      <Drawer
        anchor="left"
        open={isSidebarOpen}
        onOpen={() => toggleSidebar(true)()}
        onClose={() => toggleSidebar(false)()}
        disableSwipeToOpen={isWithoutTouch || undefined}
        disablePortal
        disableEnforceFocus
        disableScrollLock
        keepMounted={false}
        container={() => place.current?.parentElement ?? null}
        onBlur={closeBehind}
        slotProps={{ paper: { 'aria-label': label }, swipeArea: { ref: keepSwipes } }}
      >
        <Contents>
          <TopRow>
            <SearchInput />
          </TopRow>
          {children}
        </Contents>
      </Drawer>
    </>
  );
}

const Drawer = styled(SwipeableDrawer)`
  top: ${({ theme }) => theme.dimensions.headerHeight};
  .MuiBackdrop-root,
  .MuiDrawer-paper {
    top: ${({ theme }) => theme.dimensions.headerHeight};
  }
  .MuiDrawer-paper {
    bottom: 0;
    height: auto;
    overflow: hidden;
    background: none;
  }
`;

const Contents = styled.div`
  ${sidebarColors}
  display: flex;
  flex-direction: column;
  width: ${({ theme }) => theme.dimensions.lockedSidebarWidth}px;
  max-width: 100vw;
  height: 100%;
  background: ${sidebarColor('background')};
`;
