import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useTranslate } from 'app/_translate';
import { stackingLevels, styled, useTheme } from 'lib/styling';
import { useState } from 'react';
import { useBlurContext } from '../contexts/BlurContext';
import { useDrawerContext } from '../DrawerContext/DrawerContext';
import { RightDrawerType } from '../DrawerContext/RightDrawerType';
import { RightDrawerHandle } from '../ResizableBox/handles';
import { ResizeEdge } from '../ResizableBox/ResizeEdge';
import { RightDrawerContents } from './RightDrawerContents';

const DEFAULT_OVERLAP_WIDTH = 50;
const MIN_RIGHT_DRAWER_WIDTH = 300;
const MAX_RIGHT_DRAWER_WIDTH = 900;

/** A panel for forms that slides in over the screen from the right. */
export function RightDrawer() {
  const { rightDrawerPost, rightDrawerUser } = useTheme().dimensions;
  const drawer = useDrawerContext();
  const blur = useBlurContext();
  const label = useTranslate({ id: 'resize_panel' });
  const [panelWidth, storePanelWidth] = useLocalStorage(
    LocalStorageKey.rightDrawerWidthAddPost,
    rightDrawerPost,
  );
  const [draggedWidth, setDraggedWidth] = useState<number | null>(null);
  if (!drawer) return null;

  const { isRightDrawerOpen: isOpen, isMobile, rightDrawerType, sidebarWidth } = drawer;
  const isInvitation = rightDrawerType === RightDrawerType.addUser;
  const overlapWidth = isMobile ? 0 : DEFAULT_OVERLAP_WIDTH;
  const width = (isInvitation ? rightDrawerUser : panelWidth) + overlapWidth;
  const currentWidth = draggedWidth ?? width;
  // The width was chosen in a window that may have been wider.
  const openWidth = isMobile ? '100vw' : `min(${currentWidth}px, 100vw - ${sidebarWidth}px)`;
  const undim = () => blur?.setIsRightDrawerBlurred(false);
  const settle = (chosenWidth: number) => {
    setDraggedWidth(null);
    storePanelWidth(chosenWidth - overlapWidth);
  };
  return (
    <Container
      id="right-drawer"
      inert={!isOpen}
      isDimmed={blur?.isRightDrawerBlurred ?? false}
      isDragged={draggedWidth !== null}
      style={{ width: isOpen ? openWidth : 0 }}
      // While typing, the pointer may be anywhere. Safari doesn't say that it has left the screen if
      // it got here from a menu that closed under it.
      onFocus={undim}
      onKeyDown={undim}
      onMouseMove={undim}
    >
      <Box style={{ width: openWidth }}>
        <RightDrawerContents overlapWidth={overlapWidth} />
        {!isMobile && !isInvitation && (
          <ResizeEdge
            edge="west"
            width={currentWidth}
            minWidth={MIN_RIGHT_DRAWER_WIDTH}
            maxWidth={MAX_RIGHT_DRAWER_WIDTH}
            handle={<RightDrawerHandle overlapWidth={overlapWidth} />}
            label={label}
            onResize={setDraggedWidth}
            onResizeEnd={settle}
          />
        )}
      </Box>
    </Container>
  );
}

const Container = styled('aside', {
  shouldForwardProp: (name) => name !== 'isDimmed' && name !== 'isDragged',
})<{ isDimmed: boolean; isDragged: boolean }>`
  position: absolute;
  top: 0;
  right: 0;
  z-index: ${stackingLevels.rightDrawer};
  height: 100%;
  overflow: hidden;
  opacity: ${({ isDimmed }) => (isDimmed ? 0.2 : 1)};
  transition: ${({ isDragged }) => (isDragged ? 'none' : 'width 0.2s, opacity 0.2s')};
  @media (prefers-reduced-motion: reduce) {
    transition: none;
  }
`;

/** As wide as the open drawer from the start, so that nothing inside it moves while it slides. */
const Box = styled.div`
  position: relative;
  height: 100%;
`;
