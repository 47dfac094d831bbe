import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { BusMessage, useMessageBus } from 'app/_helpers/MessageBusContext';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo } from 'react';
import { useBlurContext } from '../contexts/BlurContext';
import { type DrawerEventHandler, isFocusKeyEvent } from './drawerEvent';
import { useHeaderNavClickAction } from './useHeaderNavClickAction';
import { type RightDrawerRequest, useRightDrawer } from './useRightDrawer';
import { useSidebar } from './useSidebar';

/** State of both drawers: the sidebar on the left and the form drawer on the right. */
function useDrawers() {
  const { isMobile, isTablet, isDesktop } = useMobileDesktopMedia();
  const sidebar = useSidebar({ isColumn: isDesktop });
  const { requestRightDrawer, closeRightDrawer, isRightDrawerUnsaved, ...rightDrawer } =
    useRightDrawer();
  const { toggleSidebar } = sidebar;
  const setIsRightDrawerBlurred = useBlurContext()?.setIsRightDrawerBlurred;

  const toggleRightDrawer = useCallback(
    (request: RightDrawerRequest = {}): DrawerEventHandler =>
      (event) => {
        if (isFocusKeyEvent(event)) return;
        toggleSidebar(false)();
        requestRightDrawer(request);
        setIsRightDrawerBlurred?.(false);
      },
    [toggleSidebar, requestRightDrawer, setIsRightDrawerBlurred],
  );

  const handleHeaderNavClickAction = useHeaderNavClickAction({
    coversScreen: rightDrawer.isRightDrawerOpen && isMobile,
    rightDrawerType: rightDrawer.rightDrawerType,
    isRightDrawerUnsaved,
    closeRightDrawer,
  });

  return {
    ...sidebar,
    ...rightDrawer,
    toggleRightDrawer,
    handleHeaderNavClickAction,
    isMobile,
    isTablet,
    /** Whether the menu is wide enough to show its labels. */
    isMenuConditionalStyleVisible: !isDesktop || sidebar.isExpanded,
  };
}

type DrawerContextValue = ReturnType<typeof useDrawers>;

const DrawerContext = createContext<DrawerContextValue | null>(null);

/** Dialogs render outside this provider, so they open the right drawer via the message bus. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: the object is new on each render, its values are stable
  const value = useMemo(() => drawers, Object.values(drawers));
  return <DrawerContext value={value}>{children}</DrawerContext>;
}

/** Null outside the signed-in frame, as in dialogs. */
export const useDrawerContext = () => useContext(DrawerContext);
