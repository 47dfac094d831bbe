import { isFromOpenedPage } from 'app/_helpers/openedFrames';
import { useCallback, useEffect } from 'react';
import type { QFrameAction, QFrameHandler } from './QFrameAction';

/** Browser extensions post from inside every frame. */
const DEVELOPER_TOOLS = /^(react-devtools-|apollo-(client-)?devtools)/;

const isAdmitted = (e: MessageEvent) =>
  isFromOpenedPage(e) &&
  typeof e.data?.action === 'string' &&
  !(typeof e.data.source === 'string' && DEVELOPER_TOOLS.test(e.data.source)) &&
  e.data.type !== 'bundlixProgress';

let defaultHandlers: Promise<typeof import('./messageMap')> | undefined;

/** Loads the handlers with the first message. Sharing one promise keeps messages in order. */
const dispatch: QFrameHandler = async (message) => {
  defaultHandlers ??= import('./messageMap');
  const { dispatchMessage } = await defaultHandlers.catch((error) => {
    defaultHandlers = undefined;
    throw error;
  });
  return dispatchMessage(message);
};

/**
 * Listens for messages from the iframes and windows that the app opened. With an action it calls
 * `callback`, which must be stable; without one it runs the default handlers in `messageMap`.
 */
export function useQFrame(action?: QFrameAction, callback: QFrameHandler = dispatch) {
  const handleMessage = useCallback(
    async (e: MessageEvent) => {
      if (!isAdmitted(e) || (action && e.data.action !== action)) return;
      try {
        await callback({ e });
      } catch (error) {
        console.warn(`${e.data.action} in qFrame failed.`, error);
      }
    },
    [action, callback],
  );
  useEffect(() => {
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [handleMessage]);
  return { handleMessage };
}
