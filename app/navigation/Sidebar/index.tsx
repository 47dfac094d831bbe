import { FailureBoundary } from 'app/_components/FailureBoundary';
import { Menu } from 'app/_components/MenuRedesign/Menu/Menu';
import { styled } from 'lib/styling';
import { useDrawerContext } from '../DrawerContext';
import { DesktopSidebar } from './DesktopSidebar';
import { MobileSidebar } from './MobileSidebar';

/** The left side of the frame: a column on desktops, elsewhere a drawer over the screen. */
export default function Sidebar() {
  const drawers = useDrawerContext();
  if (!drawers) return null;
  const Variant = drawers.isMobile || drawers.isTablet ? MobileSidebar : DesktopSidebar;
  return (
    <Variant drawers={drawers}>
      <MenuContainer>
        <FailureBoundary>
          <Menu />
        </FailureBoundary>
      </MenuContainer>
    </Variant>
  );
}

/** The menu scrolls in the height that is left. */
const MenuContainer = styled.nav`
  flex: 1;
  min-height: 0;
`;
