import { FailureBoundary, PartFailure } from 'app/_components/FailureBoundary';
import { emptyMenu, MenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { MenuProvider } from 'app/_components/MenuRedesign/Menu/Context/MenuProvider';
import { Menu } from 'app/_components/MenuRedesign/Menu/Menu';
import { usePreloadAfterFirstList } from 'app/_helpers/firstList';
import { lazy } from 'app/_helpers/lazy';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { styled } from 'lib/styling';
import { type ReactNode, Suspense } from 'react';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { screens } from '../routing/screens';
import { DesktopSidebar } from './DesktopSidebar';

/** Lazy, because MUI's drawer is large and starts closed. */
const MobileSidebar = lazy(() => import('./MobileSidebar'));
// The edge swipe must work as soon as the frame shows, so this loads along with the settings.
if (navigator.maxTouchPoints > 0) void MobileSidebar.preload();

/** The left side of the frame: a column on desktops, elsewhere a drawer over the screen. */
export default function Sidebar() {
  const drawers = useDrawerContext();
  // On a desktop too: its window may be narrowed.
  usePreloadAfterFirstList(MobileSidebar);
  // A link of the menu can only open a window during the press.
  usePreloadAfterFirstList(screens.DefaultPrivateRoute);
  if (!drawers) return null;
  const Variant = drawers.isMobile || drawers.isTablet ? MobileSidebar : DesktopSidebar;
  const inSidebar = (content: ReactNode) => (
    <Suspense>
      <Variant drawers={drawers}>
        <MenuContainer>{content}</MenuContainer>
      </Variant>
    </Suspense>
  );
  // The provider stays outside the drawer, so that the menu is kept up to date while it is closed.
  return (
    <ErrorBoundary
      fallback={(reset, error) => (
        <MenuContext value={emptyMenu}>
          {inSidebar(<PartFailure error={error} reset={reset} />)}
        </MenuContext>
      )}
    >
      <MenuProvider>
        {inSidebar(
          <FailureBoundary>
            <Menu />
          </FailureBoundary>,
        )}
      </MenuProvider>
    </ErrorBoundary>
  );
}

/** The menu scrolls in the height that is left. */
const MenuContainer = styled.div`
  flex: 1;
  min-height: 0;
`;
