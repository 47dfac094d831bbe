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

/** Sharing one promise keeps messages in order. */
function loadHandlers() {
  defaultHandlers ??= import('./messageMap').catch((error) => {
    defaultHandlers = undefined;
    throw error;
  });
  return defaultHandlers;
}

const dispatch: QFrameHandler = async (message) => (await loadHandlers()).dispatchMessage(message);

/** What a press in a framed page asks for must happen at once, or the browser blocks new windows. */
export const defaultHandling = {
  preload: async () => void (await Promise.allSettled([loadHandlers()])),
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
