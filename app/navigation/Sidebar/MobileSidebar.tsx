import SwipeableDrawer from '@mui/material/SwipeableDrawer';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { sidebarColor, sidebarColors } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { type FocusEvent, useLayoutEffect, useRef } from 'react';
import { SearchInput } from './SearchInput';
import type { SidebarVariantProps } from './SidebarVariantProps';
import { TopRow } from './TopRow';

const SCROLL_PERIOD = 500;

/** Without a touch screen, the swipe area at the screen's edge would only block clicks. */
const isWithoutTouch = navigator.maxTouchPoints === 0;

/**
 * Stops the browser from treating an edge swipe as back navigation. MUI calls preventDefault too
 * late for that; marking the event as not cancelable avoids the warning from its attempt.
 */
function preventBackSwipe(event: TouchEvent) {
  event.preventDefault();
  Object.defineProperty(event, 'cancelable', { value: false });
}
const attachSwipeGuard = (strip: HTMLElement | null) =>
  strip?.addEventListener('touchmove', preventBackSwipe, { passive: false });

/** The sidebar of phones and tablets slides in over the screen, below the header. */
export default function MobileSidebar({ drawers, children }: SidebarVariantProps) {
  const { isSidebarOpen, toggleSidebar } = drawers;
  const { shouldScrollIntoViewRef } = useMenuContext();
  const label = useTranslate({ id: 'menu' });
  const marker = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    if (!isSidebarOpen) return;
    shouldScrollIntoViewRef.current = true;
    const timer = setTimeout(() => {
      shouldScrollIntoViewRef.current = false;
    }, SCROLL_PERIOD);
    return () => clearTimeout(timer);
  }, [isSidebarOpen, shouldScrollIntoViewRef]);

  /** Closes the drawer when focus moves to content behind it. Focusing the header is fine. */
  const closeBehind = ({ currentTarget, relatedTarget }: FocusEvent) => {
    const screen = marker.current?.parentElement;
    if (!currentTarget.contains(relatedTarget) && screen?.contains(relatedTarget)) {
      toggleSidebar(false)();
    }
  };
  return (
    <>
      <div ref={marker} hidden />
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
        container={() => marker.current?.parentElement ?? null}
        onBlur={closeBehind}
        slotProps={{ paper: { 'aria-label': label }, swipeArea: { ref: attachSwipeGuard } }}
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

const Contents = styled.nav`
  ${sidebarColors}
  display: flex;
  flex-direction: column;
  width: ${({ theme }) => theme.dimensions.lockedSidebarWidth}px;
  max-width: 100vw;
  height: 100%;
  background: ${sidebarColor('background')};
`;
