import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { useTheme } from 'lib/styling';
import { useCallback, useState } from 'react';
import { type DrawerEventHandler, isPassingBy } from './drawerEvent';

/**
 * The left drawer. On a desktop it is a column, locked at the width that the member chose or narrow
 * until the pointer is over it; on smaller windows it lies over the screen and takes no width.
 */
export function useSidebar({ isColumn }: { isColumn: boolean }) {
  const { lockedSidebarWidth, unlockedSidebarWidth } = useTheme().dimensions;
  const [isSidebarOpen, setIsSidebarOpen] = useState(false);
  const [isSidebarLocked, setIsSidebarLocked] = useState(true);
  // A column has nothing to open, and a window that narrows again must not find it open.
  if (isColumn && isSidebarOpen) setIsSidebarOpen(false);

  // The sidebar stores the width at the end of each drag, so it is read when it is needed.
  const [, , getStoredValue] = useLocalStorage(LocalStorageKey.sidebarWidth, lockedSidebarWidth);
  const chosenWidth = getStoredValue(LocalStorageKey.sidebarWidth);
  const restingWidth = isSidebarLocked ? chosenWidth : unlockedSidebarWidth;
  const [sidebarWidth, setSidebarWidth] = useResettingState(isColumn ? restingWidth : 0);

  const toggleSidebar = useCallback(
    (value?: boolean): DrawerEventHandler =>
      (event) => {
        if (!isPassingBy(event)) setIsSidebarOpen((isOpen) => value ?? !isOpen);
      },
    [],
  );
  const toggleLocked = useCallback(() => setIsSidebarLocked((isLocked) => !isLocked), []);
  const setSidebarExpanded = useCallback(
    (isExpanded: boolean) => {
      if (!isSidebarLocked) setSidebarWidth(isExpanded ? chosenWidth : unlockedSidebarWidth);
    },
    [isSidebarLocked, setSidebarWidth, chosenWidth, unlockedSidebarWidth],
  );

  return {
    isSidebarOpen,
    toggleSidebar,
    isSidebarLocked,
    toggleLocked,
    sidebarWidth,
    setSidebarWidth,
    setSidebarExpanded,
    isExpanded: sidebarWidth !== unlockedSidebarWidth,
  };
}
