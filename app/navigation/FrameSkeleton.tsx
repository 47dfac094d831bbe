import { Placeholder } from 'app/_components/MenuRedesign/Menu/Placeholder';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { PageLoader } from 'lib/components/PageLoader';
import { styled } from 'lib/styling';

interface FrameSkeletonProps {
  /** The frame itself is about to appear in front. */
  isCovered?: boolean;
}

/** The shape of the signed-in frame, in its final layout, until the member's record is in. */
export function FrameSkeleton({ isCovered }: FrameSkeletonProps) {
  const { isDesktop } = useMobileDesktopMedia();
  return (
    <Frame aria-hidden={isCovered}>
      <Header />
      <Body>
        {isDesktop && <Placeholder />}
        <Main>
          <PageLoader />
        </Main>
      </Body>
    </Frame>
  );
}

const Frame = styled.div`
  position: absolute;
  inset: 0;
  display: flex;
  flex-direction: column;
  overflow: hidden;
  background: ${({ theme }) => theme.color.neutral[200]};
`;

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

const Main = styled.div`
  flex: 1;
  min-width: 0;
`;
