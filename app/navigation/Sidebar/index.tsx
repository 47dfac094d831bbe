import { FailureBoundary, PartFailure } from 'app/_components/FailureBoundary';
import { emptyMenu, MenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { MenuProvider } from 'app/_components/MenuRedesign/Menu/Context/MenuProvider';
import { Menu } from 'app/_components/MenuRedesign/Menu/Menu';
import { ErrorBoundary } from 'lib/components/ErrorBoundary';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';
import { useDrawerContext } from '../DrawerContext';
import { DesktopSidebar } from './DesktopSidebar';
import { MobileSidebar } from './MobileSidebar';

/** The left side of the frame: a column on desktops, elsewhere a drawer over the screen. */
export default function Sidebar() {
  const drawers = useDrawerContext();
  if (!drawers) return null;
  const Variant = drawers.isMobile || drawers.isTablet ? MobileSidebar : DesktopSidebar;
  const inSidebar = (content: ReactNode) => (
    <Variant drawers={drawers}>
      <MenuContainer>{content}</MenuContainer>
    </Variant>
  );
  // The provider stays outside the drawer, so that the menu is kept up to date while it is closed.
  return (
    <ErrorBoundary
      fallback={(reset) => (
        <MenuContext value={emptyMenu}>{inSidebar(<PartFailure reset={reset} />)}</MenuContext>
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
const MenuContainer = styled.nav`
  flex: 1;
  min-height: 0;
`;
