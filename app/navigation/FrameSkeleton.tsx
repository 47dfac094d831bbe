/*
 * Draws an empty copy of the frame: a header strip, on desktop a sidebar with placeholders, and a
 * page loader in the main area. The parts are plain boxes that take their colours and header
 * height from the theme. The one prop changes no layout; it hides the skeleton from assistive
 * technology and stops its animations.
 */
import { Placeholder } from 'app/_components/MenuRedesign/Menu/Placeholder';
import { sidebarColor, sidebarColors } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { PageLoader } from 'lib/components/PageLoader';
import { styled } from 'lib/styling';
import { pageBackground } from 'lib/theme/themed';
import { TopRow } from './Sidebar/TopRow';

interface FrameSkeletonProps {
  /** The real layout is fading in on top. */
  isCovered?: boolean;
}

/** Skeleton of the signed-in layout, shown until the member has loaded. */
export function FrameSkeleton({ isCovered }: FrameSkeletonProps) {
  const { isDesktop } = useMobileDesktopMedia();
  return (
    <Frame aria-hidden={isCovered}>
      <Header />
      <Body>
        {isDesktop && (
          <Sidebar>
            <SearchRow />
            <Placeholder />
          </Sidebar>
        )}
        <Main>
          <PageLoader />
        </Main>
      </Body>
    </Frame>
  );
}

/**
 * Isolation keeps the header's z-index inside this frame, so it can't rise above what is laid over
 * the skeleton. The animation rule needs aria-hidden to be exactly true; without the prop the
 * attribute is absent and the placeholders keep moving.
 */
const Frame = styled.div`
  position: absolute;
  inset: 0;
  isolation: isolate;
  display: flex;
  flex-direction: column;
  overflow: hidden;
  ${pageBackground}
  &[aria-hidden='true'] *::after {
    animation: none;
  }
`;

/**
 * Raised above the body, which comes later and would otherwise paint over the shadow.
 */
const Header = styled.div`
  position: relative;
  z-index: 1;
  flex: none;
  height: ${({ theme }) => theme.dimensions.headerHeight};
  background: ${({ theme }) => theme.color.primary};
  box-shadow: ${({ theme }) => theme.shadow.dark};
`;

const Body = styled.div`
  display: flex;
  flex: 1;
  min-height: 0;
`;

const Sidebar = styled.div`
  ${sidebarColors}
  flex: none;
  width: min-content;
  background: ${sidebarColor('background')};
`;

/** Same height as the row with the search field. */
const SearchRow = styled(TopRow)`
  height: 2.25rem;
`;

const Main = styled.div`
  flex: 1;
  min-width: 0;
`;
