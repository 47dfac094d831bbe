import { css } from '@emotion/react';
import { DOCKED_BAR_HEIGHT, DOCKED_BELOW } from 'app/_components/DockedBar';
import { DialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { replaceOpener } from 'app/_components/Modals/overlays';
import { isFocusLost } from 'app/_helpers/isFocusLost';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { listBackground, pageBackground } from 'lib/theme/themed';
import { type FocusEvent, type RefObject, useEffect, useId, useLayoutEffect, useRef } from 'react';
import { ResizableList } from './ResizableList';
import type { SplitPaneProps } from './SplitPane';
import { isForDetails, useSplitPaneActions, useSplitPaneContext } from './SplitPaneContext';
import { useArrowKeys } from './useArrowKeys';

/** Moves focus to the incoming slide, so that it isn't lost when the other becomes inert. */
function useFocusOfShownSlide(showDetails: boolean) {
  const list = useRef<HTMLDivElement>(null);
  const { details } = useSplitPaneActions();
  const leftAt = useRef<HTMLElement | null>(null);
  useLayoutEffect(() => {
    const [shown, hidden] = showDetails ? [details, list] : [list, details];
    const goal = shown.current?.contains(leftAt.current) ? leftAt.current : shown.current;
    if (!hidden.current || !goal) return;
    // Such as the question whose answer has just archived the post.
    replaceOpener(hidden.current, goal);
    const active = document.activeElement;
    const isLeft = active instanceof HTMLElement && hidden.current.contains(active);
    if (isLeft) leftAt.current = active;
    if (isLeft || (showDetails && isForDetails())) goal.focus({ preventScroll: true });
  }, [showDetails, details]);
  return { list, details };
}

/** Keeps the focus in the details if the item that had it has left them, as an archived post does. */
function useHeldFocus(details: RefObject<HTMLElement | null>) {
  const focused = useRef<Element>(null);
  useEffect(() => {
    const isLost = focused.current?.isConnected === false;
    if (isLost && isFocusLost()) details.current?.focus({ preventScroll: true });
  });
  return ({ target }: FocusEvent) => {
    focused.current = target;
  };
}

const DEFAULT_TRANSITION_TIME = 350;

interface PanesProps extends SplitPaneProps {
  isMobile: boolean;
}

/**
 * List and details side by side, or on a phone as two slides that both stay mounted. Both have
 * the same ancestors in either layout, so that turning the phone discards no filter and no edit.
 */
export function Panes({ listComponent, detailsComponent, isMobile }: PanesProps) {
  const { animate } = useSplitPaneContext();
  // What is open may have no title, or an administrator may have hidden it.
  const label = useTranslate({ id: 'opened_item' });
  const titleId = useId();
  const { frame, showDetails } = useArrowKeys(DEFAULT_TRANSITION_TIME, isMobile);
  const { list, details } = useFocusOfShownSlide(showDetails);
  const onFocus = useHeldFocus(details);
  const duration = isMobile && animate ? DEFAULT_TRANSITION_TIME : 0;
  return (
    <Frame ref={frame} isMobile={isMobile}>
      <Track showDetails={isMobile && showDetails} duration={duration}>
        <List
          ref={isMobile ? list : undefined}
          isMobile={isMobile}
          inert={isMobile && showDetails}
          tabIndex={isMobile ? -1 : undefined}
        >
          <ResizableList isMobile={isMobile}>{listComponent}</ResizableList>
        </List>
        <Details
          ref={details}
          role="region"
          aria-labelledby={titleId}
          aria-label={label}
          isMobile={isMobile}
          inert={isMobile && !showDetails}
          tabIndex={-1}
          onFocus={onFocus}
        >
          <DialogTitleId value={titleId}>{detailsComponent}</DialogTitleId>
        </Details>
      </Track>
    </Frame>
  );
}

const withLayout = { shouldForwardProp: (name: string) => name !== 'isMobile' };

/** `overflow: clip`, because `hidden` could still be scrolled to the off-screen slide. */
const Frame = styled('div', withLayout)<{ isMobile: boolean }>`
  width: 100%;
  height: 100%;
  overflow: ${({ isMobile }) => (isMobile ? 'clip' : 'visible')};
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

const slide = css`
  flex: none;
  box-sizing: border-box;
  width: 100vw;
  height: 100%;
  outline: none;
`;

/** Beside the details, its width is capped to leave enough space for a post in a narrow window. */
const List = styled(
  'div',
  withLayout,
)<{ isMobile: boolean }>(({ theme, isMobile }) => [
  css`${listBackground({ theme })}`,
  isMobile
    ? slide
    : css`
        position: relative;
        z-index: 1;
        flex: none;
        max-width: calc(100% - 21rem);
        box-shadow: ${theme.shadow.light};
      `,
]);

const Details = styled(
  'div',
  withLayout,
)<{ isMobile: boolean }>(({ theme, isMobile }) =>
  isMobile
    ? css`
        ${slide}
        padding: 0.5rem 0.5rem 0;
        overflow: hidden auto;
        scroll-padding-bottom: ${DOCKED_BAR_HEIGHT};
        box-shadow: ${theme.shadow.light};
        text-align: left;
      `
    : css`
        flex: 1;
        box-sizing: border-box;
        min-width: 0;
        height: calc(100dvh - ${theme.dimensions.headerHeight});
        padding: 0.5rem;
        ${DOCKED_BELOW}: 0.5rem;
        overflow-y: auto;
        outline: none;
        scroll-padding-bottom: ${DOCKED_BAR_HEIGHT};
        ${pageBackground({ theme })}
      `,
);
