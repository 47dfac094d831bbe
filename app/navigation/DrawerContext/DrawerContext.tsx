import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { BusMessage, useMessageBus } from 'app/Root/MessageBusContext';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo } from 'react';
import { useBlurContext } from '../contexts/BlurContext';
import { type DrawerEventHandler, isPassingBy } from './drawerEvent';
import { useHeaderNavClickAction } from './useHeaderNavClickAction';
import { type RightDrawerRequest, useRightDrawer } from './useRightDrawer';
import { useSidebar } from './useSidebar';

/** Both drawers of the frame: the sidebar on the left, and the one on the right that holds a form. */
function useDrawers() {
  const { isMobile, isTablet, isDesktop } = useMobileDesktopMedia();
  const sidebar = useSidebar({ isColumn: isDesktop });
  const { requestRightDrawer, ...rightDrawer } = useRightDrawer();
  const { toggleSidebar } = sidebar;
  const setIsRightDrawerBlurred = useBlurContext()?.setIsRightDrawerBlurred;

  const toggleRightDrawer = useCallback(
    (request: RightDrawerRequest = {}): DrawerEventHandler =>
      (event) => {
        if (isPassingBy(event)) return;
        toggleSidebar(false)();
        requestRightDrawer(request);
        setIsRightDrawerBlurred?.(false);
      },
    [toggleSidebar, requestRightDrawer, setIsRightDrawerBlurred],
  );

  const handleHeaderNavClickAction = useHeaderNavClickAction({
    isInTheWay: rightDrawer.isRightDrawerOpen && isMobile,
    rightDrawerType: rightDrawer.rightDrawerType,
    close: useMemo(() => toggleRightDrawer({ open: false }), [toggleRightDrawer]),
  });

  return {
    ...sidebar,
    ...rightDrawer,
    toggleRightDrawer,
    handleHeaderNavClickAction,
    isMobile,
    isTablet,
    /** Whether the menu has room for its labels. */
    isMenuConditionalStyleVisible: !isDesktop || sidebar.isExpanded,
  };
}

type DrawerContextValue = ReturnType<typeof useDrawers>;

const DrawerContext = createContext<DrawerContextValue | null>(null);

/** Dialogs stand outside the frame and ask for the right drawer over the message bus. */
function useDrawerMessages(toggleRightDrawer: DrawerContextValue['toggleRightDrawer']) {
  const { message } = useMessageBus();
  useEffect(() => {
    if (message?.type !== BusMessage.openDrawer) return;
    toggleRightDrawer(message.params as RightDrawerRequest)();
  }, [message, toggleRightDrawer]);
}

export function DrawerContextProvider({ children }: { children: ReactNode }) {
  const drawers = useDrawers();
  useDrawerMessages(drawers.toggleRightDrawer);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record is new each time, its values are not
  const value = useMemo(() => drawers, Object.values(drawers));
  return <DrawerContext value={value}>{children}</DrawerContext>;
}

/** Null outside the signed-in frame, as in dialogs. */
export const useDrawerContext = () => useContext(DrawerContext);
