import { useHeaderLeftLogo } from 'app/vantor/hooks/plugins/kinds/useHeaderLeftLogo';
import { styled } from 'lib/styling';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { HeaderAppNameIcon } from './HeaderAppNameIcon';
import { MobileNavMenu } from './MobileNavMenu';

/** The menu button and the app logo. Phones show the logo only if the organisation opts in. */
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
