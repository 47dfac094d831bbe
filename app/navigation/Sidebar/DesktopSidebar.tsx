/*
 * Shows the sidebar's contents in a fixed column and, while it is locked, an edge for resizing it.
 * During a drag the width lives in local state. When the drag ends, it moves to the shared drawer
 * state and to local storage.
 */
import { sidebarColors } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { SidebarRightHandle } from '../ResizableBox/handles';
import { ResizeEdge } from '../ResizableBox/ResizeEdge';
import { DesktopSidebarContents } from './DesktopSidebarContents';
import type { SidebarVariantProps } from './SidebarVariantProps';

/**
 * Limits handed to the resize edge. A width that arrives through drawers isn't clamped here.
 */
const MIN_SIDEBAR_WIDTH = 200;
const MAX_SIDEBAR_WIDTH = 600;

/** The desktop sidebar: locked at the member's chosen width, or collapsed until it is used. */
export function DesktopSidebar({ drawers, children }: SidebarVariantProps) {
  const { isSidebarLocked, sidebarWidth, setSidebarWidth } = drawers;
  // Only the setter is taken, since the width on screen comes from drawers or from the drag.
  const [, storeWidth] = useLocalStorage(LocalStorageKey.sidebarWidth, sidebarWidth);
  // Null means that no drag is going on. With a sidebarWidth of 300 and a drag to 420, the
  // contents get 420 and isDragged is true; settle(420) then resets this to null and makes 420 the
  // shared width.
  const [draggedWidth, setDraggedWidth] = useState<number | null>(null);
  const label = useTranslate({ id: 'resize_menu' });

  const settle = (width: number) => {
    setDraggedWidth(null);
    setSidebarWidth(width);
    storeWidth(width);
  };
  return (
    <Column>
      <DesktopSidebarContents
        drawers={drawers}
        width={draggedWidth ?? sidebarWidth}
        isDragged={draggedWidth !== null}
      >
        {children}
      </DesktopSidebarContents>
      {/* A sibling, not a wrapper, so that toggling the lock doesn't remount the contents. */}
      {isSidebarLocked && (
        <ResizeEdge
          edge="east"
          width={draggedWidth ?? sidebarWidth}
          minWidth={MIN_SIDEBAR_WIDTH}
          maxWidth={MAX_SIDEBAR_WIDTH}
          handle={<SidebarRightHandle />}
          label={label}
          onResize={setDraggedWidth}
          onResizeEnd={settle}
        />
      )}
    </Column>
  );
}

/**
 * Fixed positioning takes the column out of the page's flow, so it takes up no room beside the
 * screen.
 */
const Column = styled.nav`
  ${sidebarColors}
  position: fixed;
  top: ${({ theme }) => theme.dimensions.headerHeight};
  bottom: 0;
  left: 0;
  z-index: 1;
  background: ${({ theme }) => theme.color.neutral[700]};
`;
