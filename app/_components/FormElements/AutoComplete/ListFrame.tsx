/*
 * Puts a frame around the open list and ties scrolling to paging. A scroll event first reaches the
 * handler passed in and then the pagination hook, which also knows the fetched options and the
 * frame's element. The finished frame goes into a popper at the field or, in a dialog, straight
 * into the flow.
 */
import MuiPopper from '@mui/material/Popper';
import { Spinner } from 'lib/components/Spinner';
import { stackingLevels, styled } from 'lib/styling';
import { type ComponentProps, useRef } from 'react';
import { useOnScrollPagination } from './useOnScrollPagination';

interface ListFrameProps extends ComponentProps<'ul'> {
  anchorEl: HTMLElement | null;
  options: readonly unknown[];
  fetchMore?: () => Promise<unknown>;
  /** Renders in the normal flow below the field instead of in a popper. */
  inMobileModal: boolean;
}

const SPINNER_SIZE = 40;

/** The open list. Scrolling it loads more options. */
export function ListFrame({
  anchorEl,
  options,
  fetchMore,
  inMobileModal,
  onScroll,
  ...list
}: ListFrameProps) {
  const ref = useRef<HTMLDivElement>(null);
  const { handleOnScroll, fetchingMore } = useOnScrollPagination({ fetchMore, options, ref });
  const frame = (
    <Frame ref={ref}>
      <List
        {...list}
        onScroll={(event) => {
          // Taken out of the spread props, because this handler replaces it and has to call it
          // itself.
          onScroll?.(event);
          handleOnScroll(event);
        }}
      />
      {fetchingMore && (
        <Corner>
          <Spinner isRelative noPadding size={SPINNER_SIZE} />
        </Corner>
      )}
    </Frame>
  );
  // The popper below can be permanently open, since ComboBox mounts this component only while
  // there is a list to show.
  if (inMobileModal) return frame;
  return (
    <Popper open anchorEl={anchorEl} disablePortal placement="bottom-start">
      {frame}
    </Popper>
  );
}

/**
 * Without a portal, the popper stays inside the picker's positioned root, so its width is that of
 * the field.
 */
const Popper = styled(MuiPopper)`
  z-index: ${stackingLevels.optionList};
  width: 100%;
`;

/**
 * The explicit minimum height lets the frame shrink below its content in a dialog, where the list
 * then scrolls.
 */
const Frame = styled.div`
  position: relative;
  display: flex;
  min-height: 3rem;
  margin-top: 0.25rem;
  border-radius: 0.375rem;
  outline: 1px solid ${({ theme }) => theme.color.neutral[100]};
  box-shadow: ${({ theme }) => theme.shadow.big};
  background: ${({ theme }) => theme.color.white};
`;

const List = styled.ul`
  flex: 1;
  min-width: 0;
  max-height: 22rem;
  margin: 0;
  padding: 0.25rem 0;
  overflow: auto;
  list-style: none;
  overscroll-behavior: contain;

  li {
    display: flex;
    align-items: center;
    gap: 0.5rem;
    box-sizing: border-box;
    min-height: 2.5rem;
    padding: 0.25rem 0.5rem;
    overflow-wrap: anywhere;
    cursor: pointer;
  }
  li[aria-disabled='true'] {
    cursor: default;
  }
  li.Mui-focused {
    background: ${({ theme }) => theme.color.neutral[100]};
    /* Only seen in high contrast, which replaces both colours. */
    outline: 3px solid transparent;
    outline-offset: -3px;
  }
`;

/**
 * Positioned against the frame and not the list, so the spinner stays put while the rows scroll.
 */
const Corner = styled.div`
  position: absolute;
  right: 0.5rem;
  bottom: 0.5rem;
`;
