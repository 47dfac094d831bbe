import { styled, useTheme } from 'lib/styling';
import { pageBackground } from 'lib/theme/themed';
import type { ReactNode } from 'react';
import { useDrawerContext } from './DrawerContext/DrawerContext';

/**
 * The area below the header and beside the sidebar. An unlocked sidebar that expands on hover
 * shifts it without resizing it.
 */
export function MainContainer({ children }: { children: ReactNode }) {
  const { unlockedSidebarWidth } = useTheme().dimensions;
  const drawers = useDrawerContext();
  if (!drawers) return null;
  const { sidebarWidth, isSidebarLocked, isMobile, isTablet } = drawers;
  const isColumn = !isMobile && !isTablet;
  const taken = isColumn && !isSidebarLocked ? unlockedSidebarWidth : sidebarWidth;
  return <Area style={{ left: sidebarWidth, width: `calc(100% - ${taken}px)` }}>{children}</Area>;
}

const Area = styled.div`
  position: fixed;
  top: ${({ theme }) => theme.dimensions.headerHeight};
  height: calc(100% - ${({ theme }) => theme.dimensions.headerHeight});
  ${pageBackground}
  transition: left 0.25s ease, width 0.25s ease;
  @media (prefers-reduced-motion: reduce) {
    transition: none;
  }
`;
