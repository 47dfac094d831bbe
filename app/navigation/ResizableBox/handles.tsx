/*
 * Draws the grips that ResizeEdge takes as its handle. They share one size, a drag cursor and an
 * invisible wider target, and differ in position, colour and whether they hide until hovered. The
 * dragging itself is left to ResizeEdge, whose layer gives pointer events to its direct children
 * only.
 */
import { css } from '@emotion/react';
import { sidebarColor } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { styled } from 'lib/styling';
import type { ComponentType } from 'react';

/** Width and height of every grip in pixels. */
const drawerSize = [8, 80] as const;
const [WIDTH, HEIGHT] = drawerSize;

/**
 * Least width in pixels of the area that reacts to the pointer.
 */
const MIN_TARGET = 24;

/**
 * The pseudo-element widens the target evenly: (24 - 8) / 2 = 8px on both sides gives 24px.
 */
const grip = css`
  position: absolute;
  z-index: 100;
  display: flex;
  align-items: center;
  justify-content: space-evenly;
  width: ${WIDTH}px;
  height: ${HEIGHT}px;
  border-radius: 0.375rem;
  cursor: ew-resize;
  /* Wide enough for fingers and unsteady hands. */
  &::before {
    content: '';
    position: absolute;
    inset: 0 -${(MIN_TARGET - WIDTH) / 2}px;
  }
`;

/**
 * Keyboard users see the grip too, since ResizeEdge sets full opacity on its children when it has
 * visible focus.
 */
const hiddenUntilHovered = css`
  opacity: 0;
  transition: opacity 0.3s;
`;

/**
 * Straddles the pane's right edge, 4px on either side. Its own inset must follow the grip's to
 * override it, and puts all 16 extra pixels on the right.
 */
const StyledRightHandle = styled.div`
  ${grip}
  ${hiddenUntilHovered}
  top: calc(50% - ${HEIGHT / 2}px);
  left: calc(100% - ${WIDTH / 2}px);
  background: ${({ theme }) => theme.color.neutral[400]};
  /* Leaves the list's scrollbar free. */
  &::before {
    inset: 0 -${MIN_TARGET - WIDTH}px 0 0;
  }
  &:hover,
  &:active {
    opacity: 0.8;
  }
`;

/** The sidebar starts below the header, so its middle lies lower than that of the window. */
const StyledSidebarRightHandle = styled.div`
  ${grip}
  ${hiddenUntilHovered}
  top: 50%;
  right: 2px;
  transform: translateY(calc(50% - ${({ theme }) => theme.dimensions.headerHeight}));
  background: ${({ theme }) => theme.color.neutral[200]};
  /* For the focus mark around it. */
  color: ${sidebarColor('text')};
  &:hover,
  &:active {
    opacity: 1;
  }
`;

/**
 * Only the left corners are round, as the right side touches the panel: with a strip of 50px, left
 * is 50 - 8 = 42px.
 */
const StyledRightDrawerHandle = styled.div`
  ${grip}
  top: calc(50% - ${HEIGHT / 2}px);
  border-radius: 0.375rem 0 0 0.375rem;
  background: ${({ theme }) => theme.color.neutral[400]};
  opacity: 0.8;
`;

/**
 * The height is relative to the grip, so 40% of 80px makes 32px.
 */
const StyledLine = styled.span`
  width: 1.5px;
  height: 40%;
  background: ${({ theme }) => theme.color.neutral[200]};
`;

const StyledAlternateLine = styled(StyledLine)`
  background: ${({ theme }) => theme.color.neutral[600]};
`;

const twice = (Line: ComponentType) => (
  <>
    <Line />
    <Line />
  </>
);

/** The list pane's handle. */
export const RightHandle = () => <StyledRightHandle>{twice(StyledLine)}</StyledRightHandle>;

/** The sidebar's handle. */
export const SidebarRightHandle = () => (
  <StyledSidebarRightHandle>{twice(StyledAlternateLine)}</StyledSidebarRightHandle>
);

/** The right drawer's handle. It sits outside the panel, on the transparent strip beside it. */
export const RightDrawerHandle = ({ overlapWidth }: { overlapWidth: number }) => (
  <StyledRightDrawerHandle style={{ left: overlapWidth - WIDTH }}>
    {twice(StyledLine)}
  </StyledRightDrawerHandle>
);
