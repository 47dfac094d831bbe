import { styled } from 'lib/styling';
import type { SplitPaneProps } from './SplitPane';
import { useSplitPaneContext } from './SplitPaneContext';
import { useArrowKeys } from './useArrowKeys';
import { useFocusOfShownSlide } from './useFocusOfShownSlide';

const DEFAULT_TRANSITION_TIME = 350;

/** List and details as two slides. Both stay mounted, to preserve scroll position and input. */
export function MobileSplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const { animate } = useSplitPaneContext();
  const { frame, showDetails } = useArrowKeys(DEFAULT_TRANSITION_TIME);
  const { list, details } = useFocusOfShownSlide(showDetails);
  return (
    <Frame ref={frame}>
      <Track showDetails={showDetails} duration={animate ? DEFAULT_TRANSITION_TIME : 0}>
        <ListSlide ref={list} inert={showDetails} tabIndex={-1}>
          {listComponent}
        </ListSlide>
        <DetailsSlide ref={details} inert={!showDetails} tabIndex={-1}>
          {detailsComponent}
        </DetailsSlide>
      </Track>
    </Frame>
  );
}

/** `overflow: clip`, because `hidden` could still be scrolled to the off-screen slide. */
const Frame = styled.div`
  width: 100%;
  height: 100%;
  overflow: clip;
`;

const Track = styled('div', {
  shouldForwardProp: (name) => name !== 'showDetails' && name !== 'duration',
})<{ showDetails: boolean; duration: number }>`
  display: flex;
  height: 100%;
  transform: ${({ showDetails }) => (showDetails ? 'translateX(-100vw)' : 'none')};
  transition: transform ${({ duration }) => duration}ms ease;
  @media (prefers-reduced-motion: reduce) {
    transition: none;
  }
`;

const Slide = styled.div`
  flex: none;
  box-sizing: border-box;
  width: 100vw;
  height: 100%;
  outline: none;
`;

const ListSlide = styled(Slide)`
  background: ${({ theme }) => theme.color.neutral[50]};
`;

const DetailsSlide = styled(Slide)`
  padding: 0.5rem 0.5rem 0;
  overflow: hidden auto;
  box-shadow: ${({ theme }) => theme.shadow.light};
  text-align: left;
`;
