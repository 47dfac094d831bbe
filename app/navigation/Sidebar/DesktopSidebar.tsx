import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { ResizeEdge, SidebarRightHandle } from '../ResizableBox';
import { DesktopSidebarContents } from './DesktopSidebarContents';
import type { SidebarFormProps } from './SidebarFormProps';

const MIN_SIDEBAR_WIDTH = 200;
const MAX_SIDEBAR_WIDTH = 600;

/** The column on desktops: locked at a width of the member's choice, or a strip that widens when it's used. */
export function DesktopSidebar({ drawers, children }: SidebarFormProps) {
  const { isSidebarLocked, sidebarWidth, setSidebarWidth } = drawers;
  const [, storeWidth] = useLocalStorage(LocalStorageKey.sidebarWidth, sidebarWidth);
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
      {/* Beside the contents, which keep their place and the focus when the lock opens or closes. */}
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

const Column = styled.div`
  position: fixed;
  top: ${({ theme }) => theme.dimensions.headerHeight};
  bottom: 0;
  left: 0;
  z-index: 1;
  background: ${({ theme }) => theme.color.neutral[700]};
`;
