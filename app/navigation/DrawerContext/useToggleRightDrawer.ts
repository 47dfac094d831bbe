import { BusMessage, useMessageBus } from 'app/_helpers/MessageBusContext';
import { useCallback } from 'react';
import { useDrawerContext } from './DrawerContext';
import type { RightDrawerRequest } from './useRightDrawer';

/** `toggleRightDrawer` that also works in dialogs, which render outside the drawer's context. */
export function useToggleRightDrawer() {
  const { sendBusMessage } = useMessageBus();
  const viaBus = useCallback(
    (request: RightDrawerRequest = {}) =>
      () =>
        sendBusMessage({ type: BusMessage.openDrawer, params: request }),
    [sendBusMessage],
  );
  return useDrawerContext()?.toggleRightDrawer ?? viaBus;
}
