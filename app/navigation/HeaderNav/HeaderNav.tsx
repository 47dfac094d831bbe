import { FailureBoundary } from 'app/_components/FailureBoundary';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useNativeContext } from 'app/native/NativeContext';
import { useHeaderLeftLogo } from 'app/vantor/hooks/plugins/kinds/useHeaderLeftLogo';
import { useShowHideSetting } from 'app/vantor/hooks/settings/query/useShowHideSetting';
import { isNative } from 'lib/bridge';
import { stackingLevels, styled } from 'lib/styling';
import { useCallback, useRef } from 'react';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { HeaderAppNameIcon } from './HeaderAppNameIcon';
import { MobileNavMenu } from './MobileNavMenu';
import { RightGroup } from './RightGroup';

const NAME = 'nav-header';

/** Matches the phone's status bar to the header's computed background colour. */
function useMatchingStatusBar() {
  const { updateNativeStatusBar } = useNativeContext();
  const bar = useRef<HTMLElement>(null);
  const matchStatusBar = useCallback(() => {
    // Reading the computed style forces a style recalculation, so browsers skip it.
    if (!bar.current || !isNative()) return;
    try {
      updateNativeStatusBar({ color: getComputedStyle(bar.current).backgroundColor });
    } catch (error) {
      console.log(error);
    }
  }, [updateNativeStatusBar]);
  return { bar, matchStatusBar };
}

/** The bar across the top of every signed-in screen. */
export function HeaderNav() {
  const { bar, matchStatusBar } = useMatchingStatusBar();
  const { loading } = useShowHideSetting({ name: NAME });
  return (
    <Container isEmpty={loading}>
      <FailureBoundary>
        <ShowHideWrapper id={NAME} variant="inner" onReady={matchStatusBar}>
          <Bar ref={bar}>
            <LeftGroup />
            <RightGroup />
          </Bar>
        </ShowHideWrapper>
      </FailureBoundary>
    </Container>
  );
}

/** The menu button and the app logo. Phones show the logo only if the organisation opts in. */
function LeftGroup() {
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

/** Shows the header's colour while its show/hide setting is still loading. */
const Container = styled('div', { shouldForwardProp: (name) => name !== 'isEmpty' })<{
  isEmpty: boolean;
}>`
  position: fixed;
  top: 0;
  left: 0;
  z-index: ${stackingLevels.header};
  width: 100vw;
  height: ${({ theme }) => theme.dimensions.headerHeight};
  background: ${({ theme, isEmpty }) => (isEmpty ? theme.color.primary : 'none')};
`;

const Bar = styled.header`
  display: flex;
  align-items: center;
  justify-content: space-between;
  gap: 0.5rem;
  box-sizing: border-box;
  padding: 0 0.5rem;
  width: 100vw;
  height: ${({ theme }) => theme.dimensions.headerHeight};
  box-shadow: ${({ theme }) => theme.shadow.dark};
  background: ${({ theme }) => theme.color.primary};
  --accent: currentColor;
  color: ${({ theme }) => theme.color.primaryText};
`;
