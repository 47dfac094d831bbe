import { useCloseOnBack } from 'app/_helpers/closeOnBack';
import { history } from 'app/_helpers/history';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { useTheme } from 'lib/styling';
import { useCallback, useEffect, useState } from 'react';
import { type DrawerEventHandler, isFocusKeyEvent } from './drawerEvent';

/**
 * The left drawer. On desktop it is a column, either locked at the member's chosen width or
 * collapsed until hovered. In smaller windows it is an overlay and takes up no width.
 */
export function useSidebar({ isColumn }: { isColumn: boolean }) {
  const { lockedSidebarWidth, unlockedSidebarWidth } = useTheme().dimensions;
  const [isSidebarOpen, setIsSidebarOpen] = useState(false);
  const [isSidebarLocked, setIsSidebarLocked] = useState(true);
  // Reset on desktop, so that the overlay isn't still open when the window narrows again.
  if (isColumn && isSidebarOpen) setIsSidebarOpen(false);
  // A dialog opened from the menu can navigate too, to a new chat or room.
  useEffect(() => history.onPush(() => setIsSidebarOpen(false)), []);
  useCloseOnBack(isSidebarOpen, () => setIsSidebarOpen(false));

  // The sidebar stores the width at the end of each drag, so it is read when it is needed.
  const [, , getStoredValue] = useLocalStorage(LocalStorageKey.sidebarWidth, lockedSidebarWidth);
  const chosenWidth = getStoredValue(LocalStorageKey.sidebarWidth);
  const restingWidth = isSidebarLocked ? chosenWidth : unlockedSidebarWidth;
  const [sidebarWidth, setSidebarWidth] = useResettingState(isColumn ? restingWidth : 0);

  const toggleSidebar = useCallback(
    (value?: boolean): DrawerEventHandler =>
      (event) => {
        if (!isFocusKeyEvent(event)) setIsSidebarOpen((isOpen) => value ?? !isOpen);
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
