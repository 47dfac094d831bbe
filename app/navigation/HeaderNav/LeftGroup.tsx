import { useDrawerContext } from 'app/navigation/DrawerContext';
import { useHeaderLeftLogo } from 'app/vantor/hooks/plugins/kinds/useHeaderLeftLogo';
import { styled } from 'lib/styling';
import { HeaderAppNameIcon } from './HeaderAppNameIcon';
import { MobileNavMenu } from './MobileNavMenu';

/** The way to the menu, and which app this is. A phone has room for that only where the organisation says so. */
export function LeftGroup() {
  const drawers = useDrawerContext();
  const { data } = useHeaderLeftLogo();
  const hasLogo = !drawers?.isMobile || data[0]?.typeSpecificProps?.displayOnMobile;
  return (
    <Group>
      {(drawers?.isMobile || drawers?.isTablet) && <MobileNavMenu />}
      {hasLogo && <HeaderAppNameIcon />}
    </Group>
  );
}

const Group = styled.div`
  display: flex;
  flex: 1;
  align-items: center;
  gap: 0.5rem;
  min-width: 0;
`;
