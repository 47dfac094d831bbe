import { isFromOpenedFrame } from 'app/_helpers/openedFrames';
import { useCallback, useEffect } from 'react';
import type { QFrameAction } from './QFrameAction';

type Callback = (message: { e: MessageEvent }) => void;

/** Listens for iframe messages with the given action. Pass a stable callback. */
export function useQFrame(action: QFrameAction, callback: Callback) {
  const handleMessage = useCallback(
    (e: MessageEvent) => {
      if (e.data?.action === action && isFromOpenedFrame(e)) callback({ e });
    },
    [action, callback],
  );
  useEffect(() => {
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [handleMessage]);
  return { handleMessage };
}
