import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { styled } from 'lib/styling';
import { ActionButtons } from './ActionButtons';
import { useFloatingActionIndicatorContext } from './FloatingActionIndicatorContext';
import { ModeLabel } from './ModeLabel';

/** The bar that floats over the app layout while a screen is in an editing or preview mode. */
export function FloatingActionIndicator() {
  const isActive = useFloatingActionIndicatorContext()?.isActive;
  const { isMobile } = useMobileDesktopMedia();
  if (!isActive) return null;
  return isMobile ? <MobileButtons /> : <DesktopButtons />;
}

const DesktopButtons = () => (
  <BottomRow>
    <ModeLabel />
    <ActionButtons />
  </BottomRow>
);

const MobileButtons = () => (
  <>
    <TopRow>
      <ModeLabel />
    </TopRow>
    <BottomRow>
      <ActionButtons />
    </BottomRow>
  </>
);

const Row = styled.div`
  position: absolute;
  left: 50%;
  display: flex;
  gap: 0.5rem;
  width: max-content;
  max-width: calc(100% - 1rem);
  transform: translateX(-50%);
`;

const TopRow = styled(Row)`
  top: 3.5rem;
`;

const BottomRow = styled(Row)`
  bottom: 0.5rem;
  flex-wrap: wrap;
  justify-content: center;
`;
